import { isEqual } from '@habitra/utils'
import type { LockCodeStatus, UnitAccess } from '../../utils/unitAccess'

const INTERVAL = 10_000
const FOLLOWED_FOR = 5 * 60_000

const waiting = new Set<LockCodeStatus>(['pending_add', 'pending_replace', 'pending_remove'])

let changedAt = -Infinity

/** The resident has asked for another code, or has got one elsewhere: it shows wherever they are until it is settled. */
export const notePinChange = () => void (changedAt = Date.now())

export function comparePins(held: UnitAccess | undefined, read: UnitAccess) {
  if (held && !isEqual(toPins(held), toPins(read))) notePinChange()
}

const toPins = ({ resident }: UnitAccess) =>
  resident.pin_codes.map(({ code, devices = [] }) => [code, devices.map(({ status }) => status)])

/** Milliseconds until the next read, while the resident's code waits for its lock or has changed a little while ago. */
export function getPinInterval(access: UnitAccess | undefined) {
  const isWaiting = access?.resident.pin_codes.some(({ devices = [] }) =>
    devices.some(({ status }) => waiting.has(status)),
  )
  return (isWaiting || Date.now() < changedAt + FOLLOWED_FOR) && INTERVAL
}
