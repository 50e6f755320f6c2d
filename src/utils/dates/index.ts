export { createDateFormatter } from './createDateFormatter'
export { formatApiTime } from './formatApiTime'
export { getDateFNSLocale } from './getDateFNSLocale'
export { convertMilitaryTimeToTimeValue, convertTimeValueToMilitaryTime, getTimeObject } from './militaryTime'
