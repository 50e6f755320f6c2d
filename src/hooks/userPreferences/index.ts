export {
  getUserPreferenceQueryKey,
  useClearUserPreferences,
  useIsLayoutKnown,
  useSetUserPreferences,
  useUpdateWidgetsMutation,
  useUserPreferences,
} from './queries'
