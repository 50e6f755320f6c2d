export { objectToDeviceAttributes as objectToDeviceAttributesStringTargets } from '../deviceEffects'
export {
  createAutomation,
  createSchedule,
  deleteAutomation,
  deleteSchedule,
  getAutomation,
  getAutomations,
  patchSchedule,
  updateAutomation,
} from './api'
export type { AutomationBody, AutomationRecord, DeviceAttributeCause } from './types'
