export {
  getListPackagesQueryKey,
  getPackageQueryKey,
  useCreatePackageCommentMutation,
  useGetPackageQuery,
  useListPackageCommentsQuery,
  useListPackagesQuery,
} from './queries'
export { useGetViewedPackages, useSetViewedPackage } from './viewed'
