export { DayList } from './DayList'
export { DayTexts, useDayRowStyle } from './DayRow'
