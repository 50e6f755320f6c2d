import type { LockCodeStatus, UnitAccess } from '../../utils/unitAccess'
import { comparePins, getPinInterval } from './pinFollowing'

const access = (code: string, status: LockCodeStatus) =>
  ({ resident: { pin_codes: [{ code, devices: [{ status }] }] } }) as object as UnitAccess

test("the resident's code is read every ten seconds until its lock has it, and for five minutes after a change", () => {
  jest.useFakeTimers()
  const settled = access('615382', 'add_success')
  comparePins(undefined, settled)
  comparePins(settled, access('615382', 'add_success'))
  expect(getPinInterval(settled)).toBe(false)
  expect(getPinInterval(access('615382', 'pending_replace'))).toBe(10_000)

  const changed = access('907162', 'add_success')
  comparePins(settled, changed)
  jest.advanceTimersByTime(299_000)
  expect(getPinInterval(changed)).toBe(10_000)
  jest.advanceTimersByTime(2000)
  expect(getPinInterval(changed)).toBe(false)
})
