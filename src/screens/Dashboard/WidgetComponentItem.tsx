import { memo, type ComponentType } from 'react'
import { DeviceCardItem } from '../../components/DeviceCards'
import { useUnitDevicesQuery } from '../../hooks/devices'
import { useHasAnyDevice } from '../../hooks/persona'
import type { DashboardWidget } from '../../utils/userPreferences'

interface WidgetProps {
  type: DashboardWidget['type']
  /** Of the device or camera that the widget shows. */
  id?: number | string
}

/**
 * One widget of the dashboard, if the unit has what it shows. Remembered, since the list draws its items anew whenever it
 * is scrolled.
 */
export const WidgetComponentItem = memo(function WidgetComponentItem({ type, id }: WidgetProps) {
  const Widget = widgets[type]
  return Widget && <Widget id={Number(id)} />
})

function DeviceWidget({ id }: { id: number }) {
  const hasAnyDevice = useHasAnyDevice()
  // Nobody knows what the unit has before its devices have been read: the card's placeholder stands until then.
  const { data: isRead = false } = useUnitDevicesQuery({ select: () => true })
  return (hasAnyDevice || !isRead) && <DeviceCardItem id={id} style={distance} />
}

/** Each widget brings its own, so that one without anything to show leaves no gap. */
const distance = { marginBottom: 16 }

const widgets: Partial<Record<DashboardWidget['type'], ComponentType<{ id: number }>>> = { device: DeviceWidget }

/** The others keep their places in the stored layout. */
export const isDrawn = ({ type }: DashboardWidget) => type in widgets
