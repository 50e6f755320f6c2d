export { useSetUserAcceptedTosTrue } from './acceptedTos'
export { useGetInitials, useGetUserEmail, useGetUserFullName, useGetUserInitials } from './names'
export {
  useAcceptTermsMutation,
  useAreTermsDue,
  useProfileMutation,
  useProfileQuery,
  useSentProfile,
  useSetSentryUserId,
} from './queries'
