export { DayList } from './DayList'
