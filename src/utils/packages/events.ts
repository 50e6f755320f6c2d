import { analyticsEvent as event } from '../analytics'

const TAB = 'Community Tab - Packages'
const WIDGET = 'Dashboard - Packages Widget'

export const onPressPackagesTabEvent = event(
  'view_packages_tab',
  'Resident tapped into the packages tab',
  'Community tab - Packages',
)
export const onPressReadyForPickUpPackageEvent = event(
  'view_package',
  'Resident tapped into a Ready for Pick Up tile',
  TAB,
)
export const onPressPickedUpPackageEvent = event('view_package', 'Resident tapped into a Picked Up tile', TAB)
export const onPressReadyForPickUpPackageFromDashboardEvent = event(
  'view_package',
  'Resident tapped into a Ready for Pick Up tile on dashboard widget',
  WIDGET,
)
export const onPressPickedUpPackageFromDashboardEvent = event(
  'view_package',
  'Resident tapped into a Picked up tile on dashboard widget',
  WIDGET,
)
export const onPressPackageHistoryEvent = event(
  'view_package_history',
  'Resident tapped into Packages History',
  'Community Tab - Packages History',
)
export const commentOnReadyForPickUpPackageEvent = event(
  'package_comment',
  'Resident left a comment on a Ready for Pick up Package',
  'Ready for Pick up Package - Comment',
)
export const commentOnPickedUpPackageEvent = event(
  'package_comment',
  'Resident left a comment on a Picked up Package',
  'Picked up Package - Comment',
)
