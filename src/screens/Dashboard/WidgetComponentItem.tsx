import type { DeviceRecord } from '@habitra/device-kit'
import { keepTrying } from '@habitra/utils'
import { lazy, memo, Suspense, type ComponentType } from 'react'
import { View } from 'react-native'
import { DeviceCardItem, DeviceCardPlaceholder, hasDeviceCard } from '../../components/DeviceCards'
import { DashboardRentPayWidget } from '../../components/RentPayWidget'
import { useUnitDevicesQuery } from '../../hooks/devices'
import { useHasAnyDevice } from '../../hooks/persona'
import { useShownRingDevices } from '../../hooks/ring'
import { useUnitId } from '../../utils/units'
import { getDashboardWidgetKey, type DashboardWidget, type UserPreferences } from '../../utils/userPreferences'
import { useOffer } from './data'

interface WidgetProps {
  type: DashboardWidget['type']
  /** Of the device or camera that the widget shows. */
  id?: number | string
}

/**
 * One widget of the dashboard, if the unit has what it shows. Memoised, as the list redraws its items while it scrolls.
 */
export const WidgetComponentItem = memo(function WidgetComponentItem({ type, id }: WidgetProps) {
  const Widget = widgets[type]
  return <Widget id={Number(id)} />
})

function DeviceWidget({ id }: { id: number }) {
  const hasAnyDevice = useHasAnyDevice()
  // Until the devices have been read it isn't known what the unit has: the card's placeholder shows meanwhile.
  const { data: isRead = false } = useUnitDevicesQuery({ select: () => true })
  return (hasAnyDevice || !isRead) && <DeviceCardItem id={id} style={distance} />
}

const CameraWidget = ({ id }: { id: number }) => (
  <Suspense fallback={<DeviceCardPlaceholder style={distance} />}>
    <RingDeviceCardItem id={id} style={distance} />
  </Suspense>
)

/** Comes after the lock, for which nobody should have to wait. */
const RingDeviceCardItem = lazy(() =>
  keepTrying(async () => ({ default: (await import('../../components/RingDeviceCards')).RingDeviceCardItem })),
)

/** A margin of each widget's own, so that one with nothing to show leaves no gap. */
const distance = { marginBottom: 16 }

const RentPayWidget = () => (
  <View style={distance}>
    <DashboardRentPayWidget />
  </View>
)

/**
 * Loads a widget after the lock, for which nobody should have to wait. Its place is as high from the start as the widget
 * mostly is, so that the lock below it stays where it is.
 */
function late(load: () => Promise<{ default: ComponentType<{ unitId: number | undefined }> }>, height?: number) {
  const Widget = lazy(() => keepTrying(load))
  return function LateWidget() {
    return (
      <View style={distance}>
        <Suspense fallback={<DeviceCardPlaceholder minHeight={height} />}>
          <Widget unitId={useUnitId()} />
        </Suspense>
      </View>
    )
  }
}

const widgets: Record<DashboardWidget['type'], ComponentType<{ id: number }>> = {
  device: DeviceWidget,
  ring_device: CameraWidget,
  home_security: late(() => import('../HomeSecurity/HomeSecurityWidget')),
  rent_pay: RentPayWidget,
  scenes_list: late(() => import('./widgets/ScenesWidget'), 180),
  broadcast_messages: late(() => import('./widgets/BroadcastMessageWidget'), 216),
  service_requests: late(() => import('./widgets/DashboardServiceRequestWidget'), 204),
  packages: late(() => import('./widgets/DashboardPackagesWidget'), 204),
  amenities: late(() => import('./widgets/DashboardAmenitiesWidget'), 176),
  my_access: late(() => import('./widgets/DashboardMyAccessWidget'), 180),
  access_pass: late(() => import('./widgets/DashboardAccessPassWidget')),
}

function useHasContent() {
  const offer = useOffer()
  const idsWithCard = useDeviceIdsWithCard()
  const cameras = useShownRingDevices()
  return (widget: DashboardWidget) => {
    const id = Number(getWidgetId(widget))
    if (widget.type === 'device') return !idsWithCard || idsWithCard.includes(id)
    if (widget.type === 'ring_device') return !cameras || cameras.some((camera) => camera.id === id)
    // A later version of the app may have placed widgets of other kinds, for which nothing is offered.
    return offer[widget.type]
  }
}

/** Of the device or camera that the widget shows. A stored widget may have lost it. */
export const getWidgetId = (widget: DashboardWidget) => ('data' in widget ? widget.data?.id : undefined)

/** The layout's widgets without those that have nothing to show, undefined until the layout was read. */
export function useDrawnWidgets(layout: UserPreferences | undefined) {
  const hasContent = useHasContent()
  return layout?.dashboard.widgets.filter(hasContent).filter(isFirstOfItsKind)
}

/** Of two entries with the same key, React would leave one on screen after its removal. */
const isFirstOfItsKind = (widget: DashboardWidget, index: number, all: DashboardWidget[]) =>
  all.findIndex((other) => getDashboardWidgetKey(other) === getDashboardWidgetKey(widget)) === index

/** Undefined until the unit's devices have been read. */
export const useDeviceIdsWithCard = () => useUnitDevicesQuery({ select: getIdsWithCard }).data

const getIdsWithCard = (devices: DeviceRecord[]) => devices.filter(hasDeviceCard).map(({ id }) => id)
