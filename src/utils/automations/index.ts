export { objectToDeviceAttributes as objectToDeviceAttributesStringTargets } from '../deviceEffects'
export {
  createAutomation,
  createSchedule,
  deleteAutomation,
  deleteSchedule,
  getAutomation,
  getAutomations,
  getDeviceSchedules,
  getSentAutomations,
  getTriggeredAutomations,
  patchSchedule,
  updateAutomation,
} from './api'
export {
  filterOnlyScheduleEvents,
  filterOutScheduleEvents,
  getNextSchedule,
  sortByName,
  type ScheduleBody,
  type ScheduleEvent,
} from './schedules'
export type { AutomationBody, AutomationRecord, DeviceAttributeCause } from './types'
