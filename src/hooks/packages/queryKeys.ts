import type { OnePackage } from '../../utils/packages'

export type ListedPackages = Pick<OnePackage, 'unitId'>

export const getListPackagesQueryKey = (list: ListedPackages) => ['packages', list] as const
export const getPackageQueryKey = (one: OnePackage) => ['package', one] as const
export const listPackageCommentsQueryKey = (one: OnePackage) => ['package-comments', one] as const
