export { useSetUserAcceptedTosTrue } from './acceptedTos'
export { messages, useBiometricMessage } from './biometricMessages'
export { useGetInitials, useGetUserEmail, useGetUserFullName, useGetUserInitials } from './names'
export { onChangePassword } from './onChangePassword'
export {
  useAcceptTermsMutation,
  useAreTermsDue,
  useProfileMutation,
  useProfileQuery,
  useSentProfile,
  useSetSentryUserId,
} from './queries'
export { useUserNeedsToAcceptTos } from './useUserNeedsToAcceptTos'
