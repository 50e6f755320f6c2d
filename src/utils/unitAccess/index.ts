export { getCodeChangePath, unitAccessApi, type GuestAccessCodeRequest } from './api'
export { localeStrings as accessStrings } from './strings'
export type {
  AccessCodeDevice,
  AccessConfig,
  AccessGuest,
  AccessLocations,
  AccessTimes,
  ActivationType,
  CredentialModel,
  DeliveryCode,
  GuestDetails,
  GuestMobileCredential,
  GuestPinCode,
  GuestUpdate,
  ResidentMobileCredential,
  ResidentPinCode,
  UnitAccess,
} from './types'
