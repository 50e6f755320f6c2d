export { CarrierIcon, PackageTypeIcon } from './PackageIcons'
