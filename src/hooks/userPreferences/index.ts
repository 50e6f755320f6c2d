export {
  getUserPreferenceQueryKey,
  useClearUserPreferences,
  useSetUserPreferences,
  useUpdateWidgetsMutation,
  useUserPreferences,
} from './queries'
