export { useSetUserAcceptedTosTrue } from './acceptedTos'
export { useGetInitials, useGetUserEmail, useGetUserFullName, useGetUserInitials } from './names'
export {
  useAcceptTermsMutation,
  useAreTermsDue,
  useNoteResident,
  useProfileMutation,
  useProfileQuery,
  useSentProfile,
  useSetSentryUserId,
} from './queries'
