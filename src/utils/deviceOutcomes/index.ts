export { getHumanReadableDeviceOutcome } from './description'
export { convertEffectsToAttributes, removeIrrelevantAttributeEffects } from './effects'
export {
  commonInitialAttributes,
  getInitialDeviceOutcomeAttributes,
  type DeviceAttributeValues,
} from './initialAttributes'
export { mapAttributeValuesToAttributes, toOutcomeDevice } from './outcomeDevice'
export { convertAndRoundTemperature, convertAttributeToTemperature } from './temperature'
export { toAttributeValues, type DeviceOutcome } from './values'
