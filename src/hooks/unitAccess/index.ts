export { findLock } from './findLock'
export { notePinChange } from './pinFollowing'
export {
  getAccessCodeQueryKey,
  getAccessCodesQueryKey,
  getBuildingAccessCodesQueryKey,
  getUnitAccessQueryKey,
  useCreateCommunityAccessCodeMutation,
  useDeleteAccessCodeMutation,
  useFollowedUnitAccessQuery,
  useInvalidateUnitAccess,
  useUnitAccessQuery,
} from './queries'
