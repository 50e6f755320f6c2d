import { createTheme } from '@habitra/tokens'
import {
  displayAccessCode,
  getLeaseDateRange,
  getResidentAvailabilityColor,
  getResidentAvailabilityStatus,
  getResidentMIMOColor,
  getResidentMIMOStatus,
  getResidentMoveInDate,
  getWorkOrderCompletedAt,
  getWorkOrderFullScheduledWindow,
  getWorkOrderUnitsAffectedHeader,
  type ResidentRecord,
  type WorkOrderRecord,
} from '.'

test.each([
  ['1234', '1234'],
  ['123456', '123 456'],
  ['1234567', '1234567'],
  ['12345678', '1234 5678'],
])('the code %s is shown as %s', (code, shown) => expect(displayAccessCode(code)).toBe(shown))

test.each([
  [{ start_date: '2025-03-01', end_date: '2026-02-28T00:00:00' }, 'Mar 1, 2025 - Feb 28, 2026'],
  [{ start_date: '2025-03-01' }, 'Mar 1, 2025'],
  [{ end_date: '2026-02-28' }, null],
  [{ start_date: 'soon' }, null],
])('the lease %j lasts %s', (lease, range) => expect(getLeaseDateRange(lease)).toBe(range))

const ana: ResidentRecord = { first_name: 'Ana', last_name: 'Reyes' }

test('a move-in date is the day that is stored, wherever the property is', () => {
  const resident = { ...ana, move_in_date: '2025-03-01' }
  for (const timezone of ['Pacific/Kiritimati', 'Pacific/Pago_Pago'])
    expect(getResidentMoveInDate(resident, { timezone })).toBe('Mar 1, 2025')
})

const { colors } = createTheme({ name: 'Test' })('light', 'android')
const jobs = (...statuses: string[]) => statuses.map((status) => ({ status }))

test.each<[why: string, changes: Partial<ResidentRecord>, status: string, color: string]>([
  ['without a move', {}, 'Not moved in', colors.warningPrimary],
  [
    'completed, whatever became of its jobs',
    { moved_in: true, workflows: [{ id: 1, status: 'completed', jobs: jobs('failed') }] },
    'Moved in',
    colors.successPrimary,
  ],
  [
    'a failure weighs more than open work',
    { workflows: [{ id: 1, status: 'started', jobs: jobs('started', 'stopped') }] },
    'Moved out, with exceptions',
    colors.errorPrimary,
  ],
  [
    'the newest move counts, not the first',
    {
      moved_in: true,
      workflows: [
        { id: 1, status: 'completed' },
        { id: 2, status: 'started', jobs: jobs('not_started') },
      ],
    },
    'Move in processing',
    colors.infoPrimary,
  ],
  ['nothing to tell', { moved_in: true, workflows: [{ id: 1, status: 'started' }] }, '', colors.gray600],
])('how far a move has come: %s', (_why, changes, status, color) => {
  const resident = { ...ana, ...changes }
  expect(getResidentMIMOStatus(resident)).toBe(status)
  expect(getResidentMIMOColor(resident, colors)).toBe(color)
})

test.each([
  ['ok', 'Available for Move In', colors.gray600],
  ['error', 'Attention Required', colors.errorPrimary],
  ['pending', '', colors.gray600],
])('a resident whose next move is "%s"', (status, text, color) => {
  const resident = { ...ana, transition_validation: { status } }
  expect(getResidentAvailabilityStatus(resident)).toBe(text)
  expect(getResidentAvailabilityColor(resident, colors)).toBe(color)
})

const nine = { hour: 9, minute: 5 }

test.each<[WorkOrderRecord, string]>([
  [
    { scheduled_date: '2025-03-09', scheduled_start_time: nine, scheduled_end_time: '14:30:00.000000' },
    '03/09/2025\n9:05 AM - 2:30 PM',
  ],
  [{ scheduled_date: '2025-03-09' }, '03/09/2025'],
  [{ scheduled_end_time: nine }, 'N/A\nN/A - 9:05 AM'],
  [{ scheduled_start_time: 'noon' }, ''],
])('the work order %j is scheduled for %j', (workOrder, text) =>
  expect(getWorkOrderFullScheduledWindow(workOrder)).toBe(text),
)

test('a work order was completed by the clock of the property, and names its units', () => {
  const options = { timezone: 'America/Denver' }
  const completed = {
    completed_at: '2025-03-02T01:05:00Z',
    units: [{ marketing_name: '204' }, { marketing_name: '311' }],
  }
  expect(getWorkOrderCompletedAt(completed, options)).toBe('Saturday, March 1st, 2025 at 6:05:00 PM')
  expect(getWorkOrderCompletedAt({}, options)).toBeNull()
  expect(getWorkOrderUnitsAffectedHeader(completed)).toBe('2 Units')
})
