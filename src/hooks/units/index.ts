export {
  getUnitQueryKey,
  getUnitsQueryKey,
  useCurrentUnitListType,
  useUnitQuery,
  useUnitsQuery,
  useUpdateUnitMutation,
} from './queries'
export { useGetIDsForAnalytics } from './useGetIDsForAnalytics'
