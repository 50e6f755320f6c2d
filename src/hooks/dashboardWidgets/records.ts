/*
 * Supplies the widget records that the dashboard stores: the single ones under names of their own,
 * and those of a device, camera or scene built from an id.
 */
import { singleWidgets, type DashboardWidget, type SceneWidget } from '../../utils/userPreferences'

export const {
  home_security: dashboardHomeSecurityWidget,
  scenes_list: dashboardSceneListWidget,
  broadcast_messages: dashboardBroadcastWidget,
  service_requests: dashboardServiceRequestsWidget,
  rent_pay: dashboardRentPayWidget,
  amenities: dashboardAmenitiesWidget,
  my_access: dashboardMyAccessWidget,
  access_pass: dashboardAccessPassWidget,
} = singleWidgets

export const getDashboardDeviceWidget = (id: number): DashboardWidget => ({
  category: 'smart_home_devices',
  type: 'device',
  data: { id },
})

/**
 * Differs from a device's record by `type` alone, which keeps device 5 and camera 5 apart when
 * widgets are compared.
 */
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
