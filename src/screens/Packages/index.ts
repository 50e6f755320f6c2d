export { PackageDetails } from './PackageDetails'
export { PackageHistory } from './PackageHistory'
export { PackageList as Packages } from './PackageList'
