import type { DeviceRecord } from '@habitra/device-kit'
import {
  getDashboardDeviceWidget,
  getDashboardRingDeviceWidget,
  getDashboardSceneWidget,
} from '../../../hooks/dashboardWidgets'
import type { RingDevice } from '../../../utils/ring'
import type { Scene } from '../../../utils/scenes'
import { singleWidgets, type DashboardWidget, type SingleWidgetType } from '../../../utils/userPreferences'
import type { Offer } from './useOffer'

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

/** Every widget that the unit could show. */
export const getAllWidgets = (offer: Partial<Offer>, { devices = [], cameras = [] }: Partial<UnitDevices>) => [
  ...(Object.keys(offer) as SingleWidgetType[]).filter((type) => offer[type]).map((type) => singleWidgets[type]),
  ...devices.map(({ id }) => getDashboardDeviceWidget(id)),
  ...cameras.map(({ id }) => getDashboardRingDeviceWidget(id)),
]

export const transformPreferredScenes = (scenes: Scene[] = []) => scenes.map(({ id }) => getDashboardSceneWidget(id))

/** As many as the dashboard shows. */
export const getRecentBroadcastMessages = <Message>(messages: Message[] | undefined) => messages?.slice(0, 5)
