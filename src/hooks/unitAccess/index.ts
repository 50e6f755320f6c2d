export {
  getAccessCodeQueryKey,
  getAccessCodesQueryKey,
  getBuildingAccessCodesQueryKey,
  getUnitAccessQueryKey,
  useCreateCommunityAccessCodeMutation,
  useDeleteAccessCodeMutation,
  useGenerateAccessCodeMutation,
  useReplaceAccessCodeMutation,
  useUnitAccessQuery,
  useUpdateGuestAccessMutation,
} from './queries'
export { useAccessTiming, useLiveAccess } from './useLiveAccess'
