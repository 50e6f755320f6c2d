export { createDateFormatter, type DateFormatter } from './createDateFormatter'
export { formatApiTime } from './formatApiTime'
export { getDateFNSLocale } from './getDateFNSLocale'
