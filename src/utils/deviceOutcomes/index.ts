export { getHumanReadableDeviceOutcome } from './description'
export { convertEffectsToAttributes, parseState, removeIrrelevantAttributeEffects, setpointsByMode } from './effects'
export {
  commonInitialAttributes,
  getInitialDeviceOutcomeAttributes,
  startingSetpoints,
  type DeviceAttributeValues,
} from './initialAttributes'
export { mapAttributeValuesToAttributes, toOutcomeDevice } from './outcomeDevice'
export { outcomeTypes, type ByType, type OutcomeType, type TriggerType } from './outcomeTypes'
export { convertAndRoundTemperature, convertAttributeToTemperature } from './temperature'
export { toAttributeValues, type DeviceOutcome } from './values'
