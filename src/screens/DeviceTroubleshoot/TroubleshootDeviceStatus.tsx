/*
 * Shows one line about a device, with the first reason found why it may not answer. The component
 * gathers the device's record, whether readings are current and the day's activity; `getStatus`
 * turns these into a label, a word and a colour. It checks for a low battery, then a jam, then
 * outdated readings, and last online or offline, so a low battery hides a jam.
 */
import type { DeviceRecord } from '@habitra/device-kit'
import { ExclamationCircle } from '@habitra/icons'
import { Battery, ListItemContainer, ListItemLabelValue, useTheme } from '@habitra/native-ui'
import type { ThemeColor } from '@habitra/tokens'
import { endOfDay } from 'date-fns'
import type { ReactNode } from 'react'
import { useUnitDevicesActivityQuery } from '../../hooks/deviceActivity'
import { useAreReadingsCurrent, useUnitDevice } from '../../hooks/devices'
import { useToday } from '../../hooks/useToday'
import { isBatteryLow } from '../../utils/troubleshooting'
import { getDeviceFriendlyModel } from './names'

interface StatusProps {
  id: number
  /** Whatever the device reports. */
  isJammed?: boolean
}

/** What may keep a device from answering: its battery, a jam, or that nobody reaches it. Its words are English only. */
export function TroubleshootDeviceStatus({ id, isJammed = false }: StatusProps) {
  const { colors } = useTheme()
  const { data: device } = useUnitDevice(id)
  const isKnown = useAreReadingsCurrent()
  const today = useToday()
  // The range ends with the day and not with the present moment, which would give new filters at
  // each render.
  const filters = { start: new Date(today).toISOString(), end: endOfDay(today).toISOString(), deviceIds: [id] }
  const { data: activity } = useUnitDevicesActivityQuery(filters)
  // Nobody can say yet how it is.
  if (!device) return null

  // One jam in the day's records is enough, whatever was recorded after it.
  const wasJammed = activity.some(({ type }) => type === 'jammed')
  const { label, modifier, color, detail } = getStatus(device, { isKnown, isJammed: isJammed || wasJammed })
  return (
    <ListItemContainer accessible rightDetail={detail?.(colors[color])} style={flush}>
      <ListItemLabelValue
        label={label}
        modifier={modifier}
        value={device.name}
        modifierStyle={{ color: colors[color], textTransform: 'uppercase' }}
      />
    </ListItemContainer>
  )
}

/** With the texts below. */
const flush = { paddingLeft: 0, paddingRight: 0, backgroundColor: 'transparent' }

/**
 * `color` is a name in the theme; the component looks it up and hands the resulting colour to
 * `detail`.
 */
interface Status {
  label: string
  modifier?: string
  color: ThemeColor
  detail?: (color: string) => ReactNode
}

interface Findings {
  /** Whether the device's record is up to date. */
  isKnown: boolean
  /**
   * True if the caller says so or the day's activity has a jam.
   */
  isJammed: boolean
}

function getStatus(device: DeviceRecord, { isKnown, isJammed }: Findings): Status {
  const { battery_level, model, type, online } = device
  const maker = getDeviceFriendlyModel(model, type) ?? ''
  if (isBatteryLow(device)) {
    // A missing level is shown as 0%.
    const level = battery_level ?? 0
    return {
      label: 'Battery Level',
      modifier: `${level}%`,
      color: 'errorPrimary',
      // Ignores the colour it is handed and draws from the level.
      detail: () => <Battery batteryLevel={level} />,
    }
  }
  if (isJammed) {
    // Without a maker the label would be " status"; trimming leaves "status".
    return {
      label: `${maker} status`.trim(),
      modifier: 'Jammed',
      color: 'errorPrimary',
      detail: (color) => <ExclamationCircle color={color} />,
    }
  }
  // Has to come before the check of `online`, which says nothing reliable in an outdated record. A
  // low battery or a jam is shown even then.
  if (!isKnown) return { label: maker, color: 'textBody' }
  return online
    ? { label: maker, modifier: 'online', color: 'successPrimary' }
    : { label: maker, modifier: 'offline', color: 'errorPrimary' }
}
