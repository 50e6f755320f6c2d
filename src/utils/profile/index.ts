export {
  acceptTerms,
  getProfile,
  getProfileQueryKey,
  updateProfile,
  type PasswordChange,
  type ProfileFields,
  type ProfileUpdate,
  type UserProfile,
} from './api'
export { clearSentryUserId } from './clearSentryUserId'
export { getResidentId } from './getResidentId'
