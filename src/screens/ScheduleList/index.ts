export { CreateScheduleOptions } from './CreateScheduleOptions'
export { ScheduleList } from './ScheduleList'
