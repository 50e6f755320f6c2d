export { getHumanReadableDeviceOutcome } from './description'
export { convertEffectsToAttributes, parseState, removeIrrelevantAttributeEffects, setpointsByMode } from './effects'
export { getInitialDeviceOutcomeAttributes, startingSetpoints } from './initialAttributes'
export { mapAttributeValuesToAttributes, toOutcomeDevice } from './outcomeDevice'
export {
  commonInitialAttributes,
  firstScheduledStates,
  getOutcomeRules,
  getTriggerRules,
  outcomeKinds,
  outcomeTypes,
} from './outcomeTypes'
export type { OutcomeRules, ScheduleRules, Trigger } from './rules/rules'
export { convertAndRoundTemperature, convertAttributeToTemperature } from './temperature'
export { toAttributeValues, type DeviceAttributeValues, type DeviceOutcome } from './values'
