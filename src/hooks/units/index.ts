export {
  getUnitQueryKey,
  getUnitsQueryKey,
  readUnitsAgain,
  useCurrentUnitListType,
  useFreshUnit,
  useUnitQuery,
  useUnitsQuery,
  useUpdateUnitMutation,
} from './queries'
export { useGetIDsForAnalytics } from './useGetIDsForAnalytics'
