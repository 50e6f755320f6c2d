import { parseISO } from 'date-fns'
import type { GuestActivationType, UnitAccess } from '../unitAccess'
import type { AccessItem } from './types'

/** How the app writes dates: `useFormatDate().format`. */
export type FormatDate = (date: Date, pattern: string) => string

/** There is nothing that the resident may do with it. */
export const isReadOnly = ({ capabilities }: Pick<AccessItem, 'capabilities'>) => !capabilities?.length

/** Without the passes. */
export const filterOnlyCodes = (items: readonly AccessItem[]) => items.filter(({ code }) => code)

/** The length that a new PIN must have, if the unit's locks take one length only. */
export function getRequiredCodeLength(allowed: readonly number[] = []) {
  const [takesFour, takesSix] = [allowed.includes(4), allowed.includes(6)]
  if (takesFour === takesSix) return undefined
  return takesSix ? 6 : 4
}

/** How many more codes of a kind may be made. */
export const computeRemainingCodes = (maximum: number, pinCodes: number, mobileCodes: number) =>
  Math.max(0, maximum - pinCodes - mobileCodes)

/** A list for each guest who has such codes. */
export const getPinCodes = (type: GuestActivationType, access: UnitAccess | undefined) =>
  byGuest(type, access, ({ pin_codes }) => pin_codes)

/** A list for each guest who has such passes. */
export const getMobileCodes = (type: GuestActivationType, access: UnitAccess | undefined) =>
  byGuest(type, access, ({ mobile }) => mobile)

type GuestKeys = NonNullable<UnitAccess['guests']>[number]['access']

const byGuest = <Key extends { activation_type: GuestActivationType }>(
  type: GuestActivationType,
  access: UnitAccess | undefined,
  read: (keys: GuestKeys) => Key[],
) =>
  (access?.guests ?? [])
    .map((guest) => read(guest.access).filter((key) => key.activation_type === type))
    .filter((keys) => keys.length > 0)

export function formatAccessCardTime(text: string | undefined, format: FormatDate) {
  try {
    return format(parseISO(text as string), "E PP' at 'h:mm a")
  } catch {
    return 'unknown' // A missing or unreadable date is no reason to hide the code.
  }
}
