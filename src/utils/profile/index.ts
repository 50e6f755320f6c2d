export { useSetUserAcceptedTosTrue } from './acceptedTos'
export {
  acceptTerms,
  getProfile,
  updateProfile,
  type PasswordChange,
  type ProfileUpdate,
  type UserProfile,
} from './api'
export {
  getCommunicationPreferences,
  updateCommunicationPreferences,
  type CommunicationPreferences,
  type CommunicationPreferencesUpdate,
  type PushPreference,
} from './communicationPreferences'
export {
  clearSentryUserId,
  getProfileQueryKey,
  useAcceptTermsMutation,
  useProfileMutation,
  useProfileQuery,
  useSetSentryUserId,
} from './queries'
