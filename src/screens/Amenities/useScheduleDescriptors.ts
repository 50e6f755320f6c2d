/*
 * Words an amenity's schedule as lines of text, one for each group of days that share their hours.
 * The result is undefined as long as the amenity is.
 */
import { useFormatDate } from '../../hooks/language'
import type { Amenity } from '../../utils/amenities'
import { groupConsecutiveSchedules } from './openingHours'

/** The opening hours in a few lines: "8:00 AM - 8:00 PM, Mon - Fri". */
export function useScheduleDescriptors(amenity: Amenity | undefined) {
  const { formatTime, formatWeekday, weekStartsOn } = useFormatDate()
  const nameOf = (day: number) => formatWeekday(day, 'EEE')
  return (
    amenity &&
    groupConsecutiveSchedules(amenity.schedule_hours, { weekStartsOn }).flatMap(
      ({ from, to, start_time, end_time }) => {
        // A group without a start or an end gives no line: flatMap drops the empty array.
        if (!start_time || !end_time) return []
        const times = [start_time, end_time].map((time) => formatTime(time, 'h:mm a')).join(' - ')
        // A group of one day has the same `from` and `to` and is named once: "Mon", not "Mon -
        // Mon".
        const days = from === to ? nameOf(from) : `${nameOf(from)} - ${nameOf(to)}`
        return `${times}, ${days}`
      },
    )
  )
}
