export { DayHeading, DayList } from './DayList'
export { DayTexts, useDayRowStyle } from './DayRow'
