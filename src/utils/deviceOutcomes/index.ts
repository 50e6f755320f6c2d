export {
  commonInitialAttributes,
  getInitialDeviceOutcomeAttributes,
  type DeviceAttributeValues,
} from './initialAttributes'
