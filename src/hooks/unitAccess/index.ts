export { useGenerateAccessCodeMutation, useReplaceAccessCodeMutation } from './codeChange'
export {
  getAccessCodeQueryKey,
  getAccessCodesQueryKey,
  getBuildingAccessCodesQueryKey,
  getUnitAccessQueryKey,
  useCreateCommunityAccessCodeMutation,
  useDeleteAccessCodeMutation,
  useUnitAccessQuery,
  useUpdateGuestAccessMutation,
} from './queries'
export { useAccessTiming, useLiveAccess } from './useLiveAccess'
