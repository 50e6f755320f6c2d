export {
  useDefaultCountry,
  useOpenPrivacyPolicyUrl,
  useOpenSupportEmail,
  useOpenSupportNumber,
  usePrivacyPolicyUrl,
  useSupportEmail,
  useSupportNumber,
} from './contacts'
export { pageSchemes, useLinking, useShowNoAppStatusBanner, type LinkKind } from './useLinking'
