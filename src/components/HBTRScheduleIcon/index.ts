export { HBTRScheduleIcon } from './HBTRScheduleIcon'
