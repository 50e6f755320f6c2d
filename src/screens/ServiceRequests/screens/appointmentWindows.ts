import { tzOffset } from '@date-fns/tz'
import { addDays, format, isAfter, parseISO } from 'date-fns'
import type { AppointmentTimeframe } from '../../../utils/serviceRequests'
import { WEEKDAYS, type ServiceRequestLocation } from '../records'

/** Now, as far as appointments care, on the clocks where the unit is. */
interface LocationTime {
  /** The day there, as the phone writes it: its calendar compares days of its own. */
  date: Date
  timeFrame: 'morning' | 'afternoon'
}

/** Nothing for a time zone that nobody knows. */
export function getLocationTime(timezone: string, now: number): LocationTime | undefined {
  const offset = tzOffset(timezone, new Date(now))
  if (Number.isNaN(offset)) return undefined
  const [day = '', time = ''] = new Date(now + offset * 60_000).toISOString().split('T')
  return { date: parseISO(day), timeFrame: time < NOON ? 'morning' : 'afternoon' }
}

export const toDayKey = (day: Date) => format(day, 'yyyy-MM-dd')

interface TimeFrameOption {
  label: string
  value: AppointmentTimeframe
}

export interface AppointmentWindows {
  showAppointmentPreferenceFields: boolean
  datePickerFieldProps?: { today: Date; minDate: Date; maxDate: Date; excludeDates: Date[] }
  /** By "yyyy-MM-dd"; a day without any is absent. */
  timeFramesByDate?: Partial<Record<string, TimeFrameOption[]>>
}

const LAST_DAY = 21
const NOON = '12:00'
const EVENING = '17:00'

/** The days and halves of days at which the staff may come in the next three weeks. */
export function getAppointmentWindows(
  { feature_appointments_enabled, office_hours }: ServiceRequestLocation,
  now: LocationTime | undefined,
): AppointmentWindows {
  if (!feature_appointments_enabled || !now) return { showAppointmentPreferenceFields: false }
  const isMorning = now.timeFrame === 'morning'
  const minDate = isMorning ? now.date : addDays(now.date, 1)
  const days = Array.from({ length: LAST_DAY + 1 }, (_, index) => addDays(minDate, index))
  const isAlwaysOpen = Object.keys(office_hours).length === 0

  const getTimeFrames = (day: Date) => {
    const isLater = isAfter(day, now.date)
    const hours = isAlwaysOpen
      ? [{ start: '00:00', end: '24:00' }]
      : (office_hours[WEEKDAYS[day.getDay()] ?? 'sunday'] ?? [])
    const morning = isLater && hours.some(({ start }) => start < NOON)
    const afternoon = (isLater || isMorning) && hours.some(({ start, end }) => end > NOON && start < EVENING)
    return options.filter(({ value }) => (morning || value === 'afternoon') && (afternoon || value === 'morning'))
  }
  const timeFrames = days.map((day) => ({ day, frames: getTimeFrames(day) }))
  const offered = timeFrames.filter(({ frames }) => frames.length > 0)
  if (offered.length === 0) return { showAppointmentPreferenceFields: false }
  return {
    showAppointmentPreferenceFields: true,
    datePickerFieldProps: {
      today: now.date,
      minDate,
      maxDate: addDays(minDate, LAST_DAY),
      excludeDates: timeFrames.filter(({ frames }) => frames.length === 0).map(({ day }) => day),
    },
    timeFramesByDate: Object.fromEntries(offered.map(({ day, frames }) => [toDayKey(day), frames])),
  }
}

/** The same in both languages. */
const options: TimeFrameOption[] = [
  { value: 'anytime', label: 'Anytime' },
  { value: 'morning', label: 'Morning' },
  { value: 'afternoon', label: 'Afternoon' },
]
