export {
  getUnitQueryKey,
  getUnitsQueryKey,
  useCurrentUnitListType,
  useFreshUnit,
  useUnitQuery,
  useUnitsQuery,
  useUpdateUnitMutation,
} from './queries'
export { useGetIDsForAnalytics } from './useGetIDsForAnalytics'
