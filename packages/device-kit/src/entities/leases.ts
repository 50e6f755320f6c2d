import { formatMoveDate, type DateGetter } from './calendarDates'

/** Calendar dates of the property. */
export type LeaseRecord = { start_date?: string | null; end_date?: string | null }

export const getLeaseStartDate: DateGetter<LeaseRecord> = (lease) => formatMoveDate(lease.start_date)
export const getLeaseEndDate: DateGetter<LeaseRecord> = (lease) => formatMoveDate(lease.end_date)

/** The start alone for a lease without an end; nothing without a start. */
export const getLeaseDateRange: DateGetter<LeaseRecord> = (lease) => {
  const start = getLeaseStartDate(lease)
  const end = getLeaseEndDate(lease)
  return start && end ? `${start} - ${end}` : start
}
