import {
  DeviceCardLoading,
  DeviceConfig,
  findDeviceType,
  type DeviceCardProps,
  type DeviceRecord,
  type DeviceStateOptions,
  type DeviceUIType,
} from '@habitra/device-kit'
import { ListEmptyComponent, useTheme } from '@habitra/native-ui'
import { keepTrying, lazyView } from '@habitra/utils'
import { lazy, Suspense, type PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useUnitDevice } from '../../hooks/devices'
import { GarageDoorDeviceCard } from './GarageDoorDeviceCard'
import { KindDeviceCard } from './KindDeviceCard'
import { labelOptions } from './labelOptions'
import { LockDeviceCard } from './LockDeviceCard'
import { getDeviceStateOptions } from './stateOptions'
import { getOfflineHelp, localeStrings } from './strings'
import { useDeviceMutation } from './useDeviceMutation'
import { useLateMenu } from './useLateMenu'
import { useStartTroubleshooting } from './useStartTroubleshooting'

interface DeviceCardItemProps {
  id: number
  /** Of the box around the card. */
  style?: StyleProp<ViewStyle>
}

interface DevicePlaceProps extends Pick<DeviceCardItemProps, 'style'> {
  name: string | undefined
}

/** The card of one device of the unit; nothing for a device that the unit no longer has or that has no card. */
export function DeviceCardItem({ id, style }: DeviceCardItemProps) {
  const { data: device, isSuccess } = useUnitDevice(id)
  if (!device && !isSuccess) return <DeviceCardPlaceholder style={style} />
  const kind = device && findDeviceType(device)
  return (
    kind && (
      <DeviceCardPlace name={device.name} style={style}>
        <Suspense fallback={<DeviceCardPlaceholder />}>
          <DeviceCard device={device} kind={kind} />
        </Suspense>
      </DeviceCardPlace>
    )
  )
}

/** Every lock has the same buttons: the group says whose they are. */
export const DeviceCardPlace = ({ name, style, children }: PropsWithChildren<DevicePlaceProps>) => (
  <View role="group" aria-label={name} style={[place, style]}>
    {children}
  </View>
)

interface PlaceholderProps extends Pick<DeviceCardItemProps, 'style'> {
  /** For a place that something higher than a device's card will take. */
  minHeight?: number
}

/** Stands where a card will be. */
export function DeviceCardPlaceholder({ style, minHeight }: PlaceholderProps) {
  const { shadows } = useTheme()
  return (
    <View accessible role="progressbar" aria-label={localeStrings.device_loading} style={[place, style]}>
      <DeviceCardLoading style={[shadows.regular, { minHeight }]} />
    </View>
  )
}

/** Stands where the cards would be. */
export const NoDevices = () => <ListEmptyComponent title={localeStrings.no_devices_found} />

export function hasDeviceCard(device: DeviceRecord) {
  return findDeviceType(device) !== undefined
}

interface DeviceCardWithKind {
  device: DeviceRecord
  kind: DeviceUIType
}

function DeviceCard({ device, kind }: DeviceCardWithKind) {
  const { mutateAsync } = useDeviceMutation(device.id)
  const uiElement = DeviceConfig.useUiElement() ?? ''
  const { buttonProps, menu } = useLateMenu((state) => <DeviceMenu {...state} device={device} uiElement={uiElement} />)
  return (
    <>
      <CardOfKind
        kind={kind}
        device={device}
        mutate={mutateAsync}
        troubleshoot={useStartTroubleshooting(device)}
        deviceStateOptions={getOptions(device, kind)}
        deviceMenu={withoutContent}
        deviceMenuProps={{ buttonProps }}
        style={cardStyle}
      />
      {menu}
    </>
  )
}

/** Gives the card its menu button. The menu itself stands beside the card, and loads when it is first opened. */
const withoutContent = () => ({})

const DeviceMenu = lazyView(() => import('./menu/DeviceMenu'), 'default')

/** Loads apart from the other cards: nobody should have to wait for the lock. */
const ThermostatDeviceCard = lazy(() => keepTrying(() => import('./thermostat/ThermostatDeviceCardVariant')))

function CardOfKind({ kind, ...card }: DeviceCardProps & { kind: DeviceUIType }) {
  if (kind === 'lock') return <LockDeviceCard {...card} />
  if (kind === 'thermostat') return <ThermostatDeviceCard {...card} />
  return kind === 'garageDoor' ? <GarageDoorDeviceCard {...card} /> : <KindDeviceCard {...card} kind={kind} />
}

const place = { alignSelf: 'center', width: '100%', maxWidth: 432 } as const
const cardStyle = { overflow: 'visible' } as const

/** The device's time limits and the app's texts. */
function getOptions(device: DeviceRecord, kind: DeviceUIType): DeviceStateOptions {
  const labels = { ...labelOptions[kind].labels?.[kind], offline: getOfflineHelp(kind, device) }
  return { ...getDeviceStateOptions(device.online ? 'online' : 'offline')[kind], labels: { [kind]: labels } }
}
