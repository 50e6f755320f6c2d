export { useSetUserAcceptedTosTrue } from './acceptedTos'
export { acceptTerms, getProfile, updateProfile, type ProfileUpdate, type UserProfile } from './api'
export {
  getCommunicationPreferences,
  updateCommunicationPreferences,
  type CommunicationPreferences,
  type CommunicationPreferencesUpdate,
} from './communicationPreferences'
export {
  clearSentryUserId,
  getProfileQueryKey,
  useAcceptTermsMutation,
  useProfileMutation,
  useProfileQuery,
  useSetSentryUserId,
} from './queries'
