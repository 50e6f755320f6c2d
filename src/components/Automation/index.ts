export { blankAutomation, type Automation } from './automation'
export {
  convertAutomationCausesToAttributeCauses,
  convertAutomationEventsToAttributeValues,
  type AttributeCauses,
} from './converters'
export { ERROR_MESSAGE, getOutcomeDescription, getTriggerDescription } from './descriptions'
export { useCurrentAutomation } from './useCurrentAutomation'
