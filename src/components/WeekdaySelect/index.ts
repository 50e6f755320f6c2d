export { WeekdaySelect } from './WeekdaySelect'
