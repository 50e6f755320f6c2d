import type { DashboardWidget, SceneWidget } from '../../utils/userPreferences'

export const dashboardHomeSecurityWidget: DashboardWidget = { category: 'smart_home_devices', type: 'home_security' }
export const dashboardSceneListWidget: DashboardWidget = { category: 'smart_home_devices', type: 'scenes_list' }
export const dashboardBroadcastWidget: DashboardWidget = { category: 'community', type: 'broadcast_messages' }
export const dashboardServiceRequestsWidget: DashboardWidget = { category: 'community', type: 'service_requests' }
export const dashboardRentPayWidget: DashboardWidget = { category: 'community', type: 'rent_pay' }
export const dashboardPackagesWidget: DashboardWidget = { category: 'community', type: 'packages' }
export const dashboardAmenitiesWidget: DashboardWidget = { category: 'community', type: 'amenities' }
export const dashboardMyAccessWidget: DashboardWidget = { category: 'access', type: 'my_access' }
export const dashboardAccessPassWidget: DashboardWidget = { category: 'access', type: 'access_pass' }

export const getDashboardDeviceWidget = (id: number): DashboardWidget => ({
  category: 'smart_home_devices',
  type: 'device',
  data: { id },
})

export const getDashboardRingDeviceWidget = (id: number): DashboardWidget => ({
  category: 'smart_home_devices',
  type: 'ring_device',
  data: { id },
})

export const getDashboardSceneWidget = (id: number): SceneWidget => ({
  category: 'smart_home_devices',
  type: 'scene',
  data: { id },
})
