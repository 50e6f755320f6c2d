export { getCodeChangePath, unitAccessApi, type GuestAccessCodeRequest } from './api'
export { guestFieldNames, pickGuestDetails, readGuestDetails, type GuestDetails } from './guestFields'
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
  GuestPass,
  GuestUpdate,
  LockCodeStatus,
  ResidentMobileCredential,
  ResidentPinCode,
  UnitAccess,
} from './types'
