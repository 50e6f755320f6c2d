export { getCodeChangePath, unitAccessApi, type GuestAccessCodeRequest } from './api'
export { localeStrings as accessStrings } from './strings'
export type {
  AccessCodeDevice,
  AccessConfig,
  AccessLocations,
  AccessTimes,
  ActivationType,
  DeliveryCode,
  GuestDetails,
  GuestUpdate,
  ResidentPinCode,
  UnitAccess,
} from './types'
