export {
  useDefaultCountry,
  useOpenPrivacyPolicyUrl,
  useOpenSupportEmail,
  useOpenSupportNumber,
  usePrivacyPolicyUrl,
  useSupportEmail,
  useSupportNumber,
} from './contacts'
export { useLinking, useShowNoAppStatusBanner, type LinkKind } from './useLinking'
