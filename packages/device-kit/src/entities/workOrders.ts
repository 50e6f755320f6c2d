import { getCreatedAt } from '@habitra/formatters'
import { format } from 'date-fns/format'
import { formatCalendarDate, type TimeZoneOptions } from './calendarDates'

/** By the clock of the property; a text reads "HH:mm:ss.SSSSSS". */
export type ScheduledTime = { hour: number; minute: number } | string

export type WorkOrderUnit = { marketing_name: string }

export type WorkOrderRecord = {
  /** Absent while the work order is open. */
  completed_at?: Date | string | null
  scheduled_date?: Date | string | null
  scheduled_start_time?: ScheduledTime | null
  scheduled_end_time?: ScheduledTime | null
  units?: WorkOrderUnit[] | null
}

/** By the clock of the property. */
export function getWorkOrderCompletedAt(
  { completed_at: completed }: WorkOrderRecord,
  options: TimeZoneOptions,
  pattern?: string,
) {
  const moment = completed instanceof Date ? completed.toISOString() : completed
  return getCreatedAt({ created_at: moment }, options, pattern) || null
}

export const getWorkOrderCompletedStatus = ({ completed_at }: WorkOrderRecord) => (completed_at ? 'Closed' : 'Open')

export function getWorkOrderScheduledWindow({ scheduled_start_time, scheduled_end_time }: WorkOrderRecord) {
  const start = formatTime(scheduled_start_time)
  const end = formatTime(scheduled_end_time)
  return start || end ? `${start ?? 'N/A'} - ${end ?? 'N/A'}` : ''
}

/** The day over the hours. */
export function getWorkOrderFullScheduledWindow(workOrder: WorkOrderRecord) {
  const { scheduled_date: date } = workOrder
  const pattern = 'LL/dd/yyyy'
  const day = date instanceof Date ? format(date, pattern) : formatCalendarDate(date, pattern)
  const hours = getWorkOrderScheduledWindow(workOrder)
  return hours ? `${day ?? 'N/A'}\n${hours}` : (day ?? '')
}

export function getWorkOrderUnitsAffectedHeader({ units }: WorkOrderRecord) {
  if (!units?.length) return ''
  return units.length === 1 ? units[0]?.marketing_name : `${units.length} Units`
}

export const getWorkOrderUnitsAffectedList = ({ units }: WorkOrderRecord) =>
  (units ?? []).map(({ marketing_name }) => marketing_name).join(', ')

function formatTime(time: ScheduledTime | null | undefined) {
  const [hour, minute] =
    typeof time === 'string'
      ? (/^(\d\d):(\d\d):\d\d\.\d{6}$/.exec(time)?.slice(1).map(Number) ?? [])
      : [time?.hour, time?.minute]
  // On a day on which no clock is changed.
  return hour === undefined || minute === undefined ? undefined : format(new Date(2000, 0, 1, hour, minute), 'p')
}
