import { keepTrying } from '@habitra/utils'
import { lazy, Suspense, type ComponentType } from 'react'
import { DeviceCardLoading } from '../components/card/DeviceCardLoading'
import { DeviceConfig } from '../config/DeviceConfig'
import type { AwayMode } from '../thermostat/useThermostat'
import { findDeviceType, type DeviceUIType } from '../utils/deviceType'
import type { DeviceLevelCardProps } from './DeviceLevelCard'

/** What the cards of all kinds take; each leaves what isn't for it. */
type Props = DeviceLevelCardProps & AwayMode

/** The card of any device, loaded with the first device that has it; nothing for one that has no kind. */
export function DeviceCard(props: Props) {
  const kind = findDeviceType(props.device)
  return kind && <CardOfKind {...props} kind={kind} />
}

function CardOfKind({ kind, ...props }: Props & { kind: DeviceUIType }) {
  const { device, style } = props
  const size = DeviceConfig.useCardSize(props.size)
  const deviceStateOptions = DeviceConfig.useDeviceStateOptions({
    device,
    deviceStateOptions: props.deviceStateOptions,
  })
  const card = { ...props, size, deviceStateOptions }
  return (
    <Suspense fallback={<DeviceCardLoading size={size} style={style} />}>
      {kind === 'thermostat' ? (
        <ThermostatCard {...card} />
      ) : kind === 'garageDoor' ? (
        <GarageDoorCard {...card} />
      ) : (
        <KindCard {...card} kind={kind} />
      )}
    </Suspense>
  )
}

const load = <CardProps,>(card: () => Promise<ComponentType<CardProps>>) =>
  lazy(async () => ({ default: await keepTrying(card) }))

const ThermostatCard = load(async () => (await import('../thermostat/DeviceThermostatCard')).DeviceThermostatCard)
const GarageDoorCard = load(async () => (await import('./garageDoor')).DeviceGarageDoorCard)
const KindCard = load(async () => (await import('./DeviceKindCard')).DeviceKindCard)
