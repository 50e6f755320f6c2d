import type { DeviceRecord } from '@habitra/device-kit'
import { memo, type ComponentType } from 'react'
import { DeviceCardItem, hasDeviceCard } from '../../components/DeviceCards'
import { useUnitDevicesQuery } from '../../hooks/devices'
import { useHasAnyDevice } from '../../hooks/persona'
import { getDashboardWidgetKey, type DashboardWidget, type UserPreferences } from '../../utils/userPreferences'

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
  return Widget && <Widget id={Number(id)} />
})

function DeviceWidget({ id }: { id: number }) {
  const hasAnyDevice = useHasAnyDevice()
  // Until the devices have been read it isn't known what the unit has: the card's placeholder shows meanwhile.
  const { data: isRead = false } = useUnitDevicesQuery({ select: () => true })
  return (hasAnyDevice || !isRead) && <DeviceCardItem id={id} style={distance} />
}

/** A margin of each widget's own, so that one with nothing to show leaves no gap. */
const distance = { marginBottom: 16 }

const widgets: Partial<Record<DashboardWidget['type'], ComponentType<{ id: number }>>> = { device: DeviceWidget }

/** Of the device or camera that the widget shows. A stored widget may have lost it. */
export const getWidgetId = (widget: DashboardWidget) => ('data' in widget ? widget.data?.id : undefined)

/** The widgets that have something to show, undefined until the layout was read. The others keep their places in it. */
export function useDrawnWidgets(layout: UserPreferences | undefined) {
  const idsWithCard = useDeviceIdsWithCard()
  return layout?.dashboard.widgets
    .filter(({ type }) => type in widgets)
    .filter((widget) => !idsWithCard || idsWithCard.includes(Number(getWidgetId(widget))))
    .filter(isFirstOfItsKind)
}

/** Of two entries with the same key, React would leave one on screen after its removal. */
const isFirstOfItsKind = (widget: DashboardWidget, index: number, all: DashboardWidget[]) =>
  all.findIndex((other) => getDashboardWidgetKey(other) === getDashboardWidgetKey(widget)) === index

/** Undefined until the unit's devices have been read. */
export const useDeviceIdsWithCard = () => useUnitDevicesQuery({ select: getIdsWithCard }).data

const getIdsWithCard = (devices: DeviceRecord[]) => devices.filter(hasDeviceCard).map(({ id }) => id)
