export { useGenerateAccessCodeMutation, useReplaceAccessCodeMutation } from './codeChange'
export { useCreateGuestAccessMutation, useUpdateGuestAccessMutation } from './guests'
export {
  getAccessCodeQueryKey,
  getAccessCodesQueryKey,
  getBuildingAccessCodesQueryKey,
  getUnitAccessQueryKey,
  useCreateCommunityAccessCodeMutation,
  useDeleteAccessCodeMutation,
  useUnitAccessQuery,
} from './queries'
export { useAccessTiming, useLiveAccess } from './useLiveAccess'
