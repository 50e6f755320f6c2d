import {
  DeviceCardLoading,
  DeviceConfig,
  DeviceContactSensorCard,
  DeviceFlowSensorCard,
  DeviceLeakSensorCard,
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
import { useMenu } from '@habitra/hooks'
import { useTheme } from '@habitra/native-ui'
import { keepTrying } from '@habitra/utils'
import { lazy, Suspense, useState, type ComponentType } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useUnitDevice } from '../../hooks/devices'
import { GarageDoorDeviceCard } from './GarageDoorDeviceCard'
import { labelOptions } from './labelOptions'
import { DimmerDeviceCard, ShadesDeviceCard } from './levelCards'
import { LockDeviceCard } from './LockDeviceCard'
import { getDeviceStateOptions } from './stateOptions'
import { getOfflineHelp, localeStrings } from './strings'
import { useDeviceMutation } from './useDeviceMutation'

interface DeviceCardItemProps {
  id: number
  /** Of the place that the card takes. */
  style?: StyleProp<ViewStyle>
}

/** The card of one device of the unit; nothing for a device that the unit no longer has or that has no card. */
export function DeviceCardItem({ id, style }: DeviceCardItemProps) {
  const { data: device, isSuccess } = useUnitDevice(id)
  if (!device && !isSuccess) return <DeviceCardPlaceholder style={style} />
  const kind = device && getKind(device)
  const Card = kind && cards[kind]
  return (
    Card && (
      // Every lock has the same buttons: the group says whose they are.
      <View role="group" aria-label={device.name} style={[place, style]}>
        <Suspense fallback={<DeviceCardPlaceholder />}>
          <DeviceCard Card={Card} device={device} kind={kind} />
        </Suspense>
      </View>
    )
  )
}

/** Stands where a card will be. */
export function DeviceCardPlaceholder({ style }: Pick<DeviceCardItemProps, 'style'>) {
  const { shadows } = useTheme()
  return (
    <View accessible role="progressbar" aria-label={localeStrings.device_loading} style={[place, style]}>
      <DeviceCardLoading style={shadows.regular} />
    </View>
  )
}

export function hasDeviceCard(device: DeviceRecord) {
  return getKind(device) !== undefined
}

interface DeviceCardWithKind {
  Card: ComponentType<DeviceCardProps>
  device: DeviceRecord
  kind: DeviceUIType
}

function DeviceCard({ Card, device, kind }: DeviceCardWithKind) {
  const { mutateAsync } = useDeviceMutation(device.id)
  const { buttonProps, menu } = useDeviceMenu(device)
  return (
    <>
      <Card
        device={device}
        mutate={mutateAsync}
        deviceStateOptions={getOptions(device, kind)}
        deviceMenu={withoutContent}
        deviceMenuProps={{ buttonProps }}
        style={cardStyle}
      />
      {menu}
    </>
  )
}

/** The menu reads much that a card has no use for: it is there from its first opening on. */
function useDeviceMenu(device: DeviceRecord) {
  const { buttonProps, menuProps } = useMenu()
  const { visible, onClose } = menuProps
  const uiElement = DeviceConfig.useUiElement() ?? ''
  const [wasOpened, setWasOpened] = useState(false)
  if (visible && !wasOpened) setWasOpened(true)
  const menu = wasOpened && (
    <Suspense fallback={null}>
      <DeviceMenu device={device} uiElement={uiElement} visible={visible} onClose={onClose} />
    </Suspense>
  )
  return { buttonProps, menu }
}

/** Gives the card its button; the drawer stands beside the card. */
const withoutContent = () => ({})

const DeviceMenu = lazy(() => keepTrying(() => import('./menu/DeviceMenu')))

/** Comes after the lock, for which nobody should have to wait. */
const ThermostatDeviceCard = lazy(() => keepTrying(() => import('./thermostat/ThermostatDeviceCardVariant')))

const cards: Record<DeviceUIType, ComponentType<DeviceCardProps>> = {
  contactSensor: DeviceContactSensorCard,
  dimmer: DimmerDeviceCard,
  flowSensor: DeviceFlowSensorCard,
  garageDoor: GarageDoorDeviceCard,
  leakSensor: DeviceLeakSensorCard,
  lock: LockDeviceCard,
  motionSensor: DeviceMotionSensorCard,
  repeater: DeviceRepeaterCard,
  shades: ShadesDeviceCard,
  siren: DeviceSirenCard,
  switch: DeviceSwitchCard,
  thermostat: ThermostatDeviceCard,
}

const place = { alignSelf: 'center', width: '100%', maxWidth: 432 } as const
const cardStyle = { overflow: 'visible' } as const

/** The device's time limits and the app's texts. */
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
