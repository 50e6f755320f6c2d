export {
  useCreatePackageCommentMutation,
  useGetPackageQuery,
  useListPackageCommentsQuery,
  useListPackagesQuery,
} from './queries'
export { getListPackagesQueryKey, getPackageQueryKey } from './queryKeys'
export { useGetViewedPackages, useSetViewedPackage } from './viewed'
