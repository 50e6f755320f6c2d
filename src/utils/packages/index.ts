export {
  createPackageComment,
  getPackage,
  getPackagesActivity,
  listPackageComments,
  listPackages,
  type OnePackage,
} from './api'
export { localeStrings as packageStrings } from './strings'
export {
  formatCarrierText,
  formatPackageCondition,
  formatPackageText,
  getChipText,
  getFilteredPackageList,
  getHistoryCount,
  getStatusText,
} from './texts'
export type { PackageComment, PackageRecord } from './types'
