import type { AccessItem } from '../../../utils/accessItems'
import type { UnitAccess } from '../../../utils/unitAccess'

type OldCode = Pick<AccessItem, 'id' | 'code'>

/**
 * The resident's codes with the new one first, once the lock has it. Whoever doesn't know the new code finds it in the
 * place of the old one.
 */
export function findCodes({ resident }: Pick<UnitAccess, 'resident'>, old: OldCode, code?: string) {
  const pins = resident.pin_codes
  const isNew = (pin: OldCode) => (code === undefined ? pin.id === old.id && pin.code !== old.code : pin.code === code)
  const found = pins.find(isNew)
  return found && [found.code, ...pins.flatMap((pin) => (pin === found ? [] : pin.code))]
}

/** The same once the lock has had the new code: another phone may have replaced it since. */
export const findLatestCodes = (access: Pick<UnitAccess, 'resident'>, old: OldCode, code?: string) =>
  findCodes(access, old, code) ?? findCodes(access, old)
