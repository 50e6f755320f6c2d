export { getCodeChangePath, unitAccessApi, type GuestAccessCodeRequest } from './api'
export { localeStrings as accessStrings } from './strings'
export type {
  AccessCodeDevice,
  AccessConfig,
  AccessGuest,
  AccessLocations,
  AccessTimes,
  ActivationType,
  DeliveryCode,
  GuestActivationType,
  GuestCode,
  GuestDetails,
  GuestPass,
  GuestUpdate,
  LockCodeStatus,
  ResidentMobileCredential,
  ResidentPinCode,
  UnitAccess,
} from './types'
