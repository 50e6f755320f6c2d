import {
  DeviceCardLoading,
  DeviceContactSensorCard,
  DeviceFlowSensorCard,
  DeviceLeakSensorCard,
  DeviceLockCard,
  DeviceMotionSensorCard,
  DeviceRepeaterCard,
  DeviceSirenCard,
  DeviceSwitchCard,
  getDeviceType,
  type DeviceCardProps,
  type DeviceRecord,
  type DeviceStateOptions,
  type DeviceUIType,
} from '@habitra/device-kit'
import { useTheme } from '@habitra/native-ui'
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { useUnitDevice } from '../../hooks/devices'
import { GarageDoorDeviceCard } from './GarageDoorDeviceCard'
import { labelOptions } from './labelOptions'
import { DimmerDeviceCard, ShadesDeviceCard } from './levelCards'
import { getDeviceStateOptions } from './stateOptions'
import { getOfflineHelp, localeStrings } from './strings'
import { useDeviceMutation } from './useDeviceMutation'

/** The card of one device of the unit; nothing for a device that the unit no longer has or that has no card. */
export function DeviceCardItem({ id }: { id: number }) {
  const { data: device, isLoading } = useUnitDevice(id)
  const { shadows } = useTheme()
  if (isLoading) {
    return (
      <View accessible aria-label={localeStrings.device_loading}>
        <DeviceCardLoading style={[cardStyle, shadows.regular]} />
      </View>
    )
  }
  const kind = device && getKind(device)
  return kind ? <DeviceCard device={device} kind={kind} /> : null
}

function DeviceCard({ device, kind }: { device: DeviceRecord; kind: DeviceUIType }) {
  const { mutateAsync } = useDeviceMutation(device.id)
  const Card = cards[kind]
  return (
    Card && (
      <Card device={device} mutate={mutateAsync} deviceStateOptions={getOptions(device, kind)} style={cardStyle} />
    )
  )
}

const cards: Partial<Record<DeviceUIType, ComponentType<DeviceCardProps>>> = {
  contactSensor: DeviceContactSensorCard,
  dimmer: DimmerDeviceCard,
  flowSensor: DeviceFlowSensorCard,
  garageDoor: GarageDoorDeviceCard,
  leakSensor: DeviceLeakSensorCard,
  lock: DeviceLockCard,
  motionSensor: DeviceMotionSensorCard,
  repeater: DeviceRepeaterCard,
  shades: ShadesDeviceCard,
  siren: DeviceSirenCard,
  switch: DeviceSwitchCard,
}

const cardStyle = { alignSelf: 'center', width: '100%', overflow: 'visible' } as const

/** How long the device may take, and the app's texts. */
function getOptions(device: DeviceRecord, kind: DeviceUIType): DeviceStateOptions {
  const labels = { ...labelOptions[kind].labels?.[kind], offline: getOfflineHelp(kind, device) }
  return { ...getDeviceStateOptions(device.online ? 'online' : 'offline')[kind], labels: { [kind]: labels } }
}

function getKind({ id, type, attributes }: DeviceRecord) {
  try {
    return getDeviceType(type, attributes)
  } catch (error) {
    console.warn(`[devices] no card for device ${id} of type ${type}`, error)
    return undefined
  }
}
