export {
  getListPackagesQueryKey,
  getPackageQueryKey,
  useCreatePackageCommentMutation,
  useGetPackageQuery,
  useListPackageCommentsQuery,
  useListPackagesQuery,
} from './queries'
