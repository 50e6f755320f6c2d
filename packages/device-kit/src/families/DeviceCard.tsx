import { keepTrying } from '@habitra/utils'
import { lazy, Suspense, type ComponentType } from 'react'
import { DeviceCardLoading } from '../components/card/DeviceCardLoading'
import { DeviceConfig } from '../config/DeviceConfig'
import type { AwayMode } from '../thermostat/useThermostat'
import { findDeviceType, type DeviceUIType } from '../utils/deviceType'
import type { DeviceLevelCardProps } from './DeviceLevelCard'

/** What the cards of all kinds take; each leaves what isn't for it. */
type Props = DeviceLevelCardProps & AwayMode

/** The card of any device, loaded with the first device of its kind; nothing for one that has no kind. */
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
  const Card = cards[kind]
  return (
    <Suspense fallback={<DeviceCardLoading size={size} style={style} />}>
      <Card {...props} size={size} deviceStateOptions={deviceStateOptions} />
    </Suspense>
  )
}

const load = (card: () => Promise<ComponentType<Props>>) => lazy(async () => ({ default: await keepTrying(card) }))

const cards: Record<DeviceUIType, ComponentType<Props>> = {
  contactSensor: load(async () => (await import('./sensors')).DeviceContactSensorCard),
  dimmer: load(async () => (await import('./dimmer')).DeviceDimmerCard),
  flowSensor: load(async () => (await import('./flowSensor')).DeviceFlowSensorCard),
  garageDoor: load(async () => (await import('./garageDoor')).DeviceGarageDoorCard),
  leakSensor: load(async () => (await import('./sensors')).DeviceLeakSensorCard),
  lock: load(async () => (await import('./lock')).DeviceLockCard),
  motionSensor: load(async () => (await import('./sensors')).DeviceMotionSensorCard),
  repeater: load(async () => (await import('./sensors')).DeviceRepeaterCard),
  shades: load(async () => (await import('./shades')).DeviceShadesCard),
  siren: load(async () => (await import('./sensors')).DeviceSirenCard),
  switch: load(async () => (await import('./switch')).DeviceSwitchCard),
  thermostat: load(async () => (await import('../thermostat/DeviceThermostatCard')).DeviceThermostatCard),
}
