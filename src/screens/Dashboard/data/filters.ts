import type { DeviceRecord } from '@habitra/device-kit'
import {
  dashboardAccessPassWidget,
  dashboardAmenitiesWidget,
  dashboardBroadcastWidget,
  dashboardHomeSecurityWidget,
  dashboardMyAccessWidget,
  dashboardPackagesWidget,
  dashboardRentPayWidget,
  dashboardSceneListWidget,
  dashboardServiceRequestsWidget,
  getDashboardDeviceWidget,
  getDashboardRingDeviceWidget,
  getDashboardSceneWidget,
} from '../../../hooks/dashboardWidgets'
import type { RingDevice } from '../../../utils/ring'
import type { Scene } from '../../../utils/scenes'
import type { DashboardWidget, SingleWidgetType } from '../../../utils/userPreferences'

/** Each list is undefined until it has been read. */
interface UnitDevices {
  devices: DeviceRecord[] | undefined
  cameras: RingDevice[] | undefined
}

/** The saved widgets without those of devices and cameras that the unit no longer has. */
export function showPreferredDashboardWidgets(widgets: DashboardWidget[], { devices, cameras }: UnitDevices) {
  const lists = { device: devices, ring_device: cameras }
  return widgets.flatMap((widget): DashboardWidget[] => {
    if (!('data' in widget) || !(widget.type in lists)) return [widget]
    const { id } = widget.data
    const isGone = lists[widget.type] && !lists[widget.type]?.some((device) => device.id === id)
    return isGone ? [] : [{ ...widget, data: { id } }]
  })
}

/** Which of the widgets that exist only once the unit has. */
interface WidgetFlags {
  hasUnitDevice: boolean | undefined
  residentSecuritySupported: boolean
  hasPinAccess: boolean
  hasAnyBle: boolean
  hasBroadcastMessages: boolean
  hasServiceRequests: boolean
  hasRentPay: boolean
  hasPackages: boolean
  hasAmenities: boolean
}

/** In the order in which they are offered. */
const singleWidgets: Record<SingleWidgetType, [needs: keyof WidgetFlags, widget: DashboardWidget]> = {
  scenes_list: ['hasUnitDevice', dashboardSceneListWidget],
  home_security: ['residentSecuritySupported', dashboardHomeSecurityWidget],
  my_access: ['hasPinAccess', dashboardMyAccessWidget],
  access_pass: ['hasAnyBle', dashboardAccessPassWidget],
  broadcast_messages: ['hasBroadcastMessages', dashboardBroadcastWidget],
  service_requests: ['hasServiceRequests', dashboardServiceRequestsWidget],
  rent_pay: ['hasRentPay', dashboardRentPayWidget],
  packages: ['hasPackages', dashboardPackagesWidget],
  amenities: ['hasAmenities', dashboardAmenitiesWidget],
}

/** Every widget that the unit could show. */
export const getAllWidgets = (flags: WidgetFlags, { devices = [], cameras = [] }: Partial<UnitDevices>) => [
  ...Object.values(singleWidgets).flatMap(([needs, widget]) => (flags[needs] ? [widget] : [])),
  ...devices.map(({ id }) => getDashboardDeviceWidget(id)),
  ...cameras.map(({ id }) => getDashboardRingDeviceWidget(id)),
]

export const transformPreferredScenes = (scenes: Scene[] = []) => scenes.map(({ id }) => getDashboardSceneWidget(id))

/** As many as the dashboard shows. */
export const getRecentBroadcastMessages = <Message>(messages: Message[] | undefined) => messages?.slice(0, 5)
