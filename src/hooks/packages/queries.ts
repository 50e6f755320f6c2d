import { useFlatListQuery, type PagedQueryOptions } from '@habitra/hooks'
import { useQuery, useQueryClient, type UseQueryOptions } from '@tanstack/react-query'
import {
  createPackageComment,
  getPackage,
  listPackageComments,
  listPackages,
  packageStrings,
  type OnePackage,
  type PackageComment,
  type PackageRecord,
} from '../../utils/packages'
import { shouldRetryRecord } from '../../utils/queryClient'
import { readListPage, updateLists } from '../cachedLists'
import { useCommentMutation, type CommentOptions } from '../useCommentMutation'
import {
  getListPackagesQueryKey,
  getPackageQueryKey,
  listPackageCommentsQueryKey,
  type ListedPackages,
} from './queryKeys'

/** The unit's packages, those that wait and those that have been picked up. */
export function useListPackagesQuery({ unitId }: ListedPackages, options?: PagedQueryOptions<PackageRecord>) {
  const client = useQueryClient()
  return useFlatListQuery(
    getListPackagesQueryKey({ unitId }),
    async ({ pageParam = 1 }) => {
      if (!unitId) throw new Error('Cannot fetch without `unitId` param')
      return readListPage(
        client,
        () => listPackages({ unitId, page: pageParam, limit: 100 }),
        (item) => [getPackageQueryKey({ unitId, packageId: item.id }), { package: item }],
      )
    },
    { ...options, enabled: options?.enabled !== false && Boolean(unitId) },
  )
}

const hasIds = ({ unitId, packageId }: OnePackage) => Boolean(unitId && packageId)

function demandIds(one: OnePackage) {
  if (!hasIds(one)) throw new Error('Cannot fetch without `unitId` and `packageId` params')
}

export const useGetPackageQuery = (
  one: OnePackage,
  options?: Omit<UseQueryOptions<{ package: PackageRecord }>, 'queryKey' | 'queryFn'>,
) =>
  useQuery({
    retry: shouldRetryRecord,
    ...options,
    queryKey: getPackageQueryKey(one),
    queryFn: async ({ client }) => {
      demandIds(one)
      const reply = await getPackage(one)
      const isListed = ({ id }: PackageRecord) => id === reply.package.id
      updateLists(client, getListPackagesQueryKey({ unitId: one.unitId }), isListed, reply.package)
      return reply
    },
    enabled: options?.enabled !== false && hasIds(one),
  })

export const useListPackageCommentsQuery = (one: OnePackage, options?: PagedQueryOptions<PackageComment>) =>
  useFlatListQuery(
    listPackageCommentsQueryKey(one),
    async ({ pageParam = 1 }) => {
      demandIds(one)
      return listPackageComments({ ...one, page: pageParam })
    },
    { ...options, enabled: options?.enabled !== false && hasIds(one) },
  )

export const useCreatePackageCommentMutation = (
  options?: CommentOptions<PackageComment, Parameters<typeof createPackageComment>[0]>,
) =>
  useCommentMutation(
    {
      create: createPackageComment,
      readNewest: ({ unitId, packageId }) => listPackageComments({ unitId, packageId, page: 1 }),
      getQueryKey: ({ unitId, packageId }) => listPackageCommentsQueryKey({ unitId, packageId }),
      getRecordKey: ({ unitId, packageId }) => getPackageQueryKey({ unitId, packageId }),
      failed: packageStrings.packages_comment_error,
    },
    options,
  )
