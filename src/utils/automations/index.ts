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
export { getOutcomeKinds, hasOutcome, noOutcome, outcomeKinds, type OutcomeKind, type Outcomes } from './outcomes'
export {
  filterOnlyScheduleEvents,
  filterOutScheduleEvents,
  getNextSchedule,
  sortByName,
  type ScheduleEvent,
} from './schedules'
export type { AutomationBody, AutomationRecord, DeviceAttributeCause, ScheduleBody } from './types'
