import {
  DeviceAlarmBadgeStatic,
  DeviceCommonBadgeStatic,
  DeviceFamilyBadgeStatic,
  type DeviceBadgeProps,
  type DeviceUIType,
} from '@habitra/device-kit'
import { DeviceThermostatBadgeStatic } from '@habitra/device-kit/thermostat'
import type { ComponentProps, ComponentType } from 'react'
import Svg, { Circle, Path } from 'react-native-svg'

interface Event {
  /** Of dimmers and shades also how far they are, as a number above 0. */
  type: string | number
  device: string
}
type Badge = ComponentType<DeviceBadgeProps>

/** A picture of what has happened, as the devices' own badges show it. */
export function ActivityIcon({ item }: { item: Event }) {
  const Drawing = drawings[item.type] ?? drawings[`${item.type} ${item.device}`]
  if (Drawing) return <Drawing width={SIZE} height={SIZE} />
  const [Badge, status, onDisc] = findBadge(item)
  return <Badge size={SIZE} status={status} fillContainer={!onDisc} />
}

const SIZE = 48

type Picture = [badge: Badge, status: DeviceBadgeProps['status'], onDisc?: 'onDisc']

/** The badge of a kind of device. */
const badgeOf = (kind: ComponentProps<typeof DeviceFamilyBadgeStatic>['kind']): Badge =>
  function KindBadge(props) {
    return <DeviceFamilyBadgeStatic {...props} kind={kind} />
  }

const lock = badgeOf('lock')
const dimmer = badgeOf('dimmer')
const lightSwitch = badgeOf('switch')
const garageDoor = badgeOf('garageDoor')

const unknown: Picture = [DeviceCommonBadgeStatic, 'unknown', 'onDisc']

function findBadge({ type, device }: Event): Picture {
  const own = ownPictures.find((pictures) => pictures?.device === device)?.byType
  if (Number(type) > 0) return own?.level ?? [dimmer, 'on']
  const event = String(type) === '0' ? 'off' : type
  return own?.[event] ?? byType[event] ?? unknown
}

const thermostatOff: Picture = [DeviceThermostatBadgeStatic, 'off']
const tampered: Picture = [lock, 'tampered', 'onDisc']
const paused: Picture = [DeviceThermostatBadgeStatic, 'paused', 'onDisc']
const fan: Picture = [DeviceThermostatBadgeStatic, 'fan']
const alarmError: Picture = [DeviceAlarmBadgeStatic, 'error', 'onDisc']
const armed: Picture = [DeviceAlarmBadgeStatic, 'armed']

const byType: Partial<Record<string, Picture>> = {
  lock_tamper: tampered,
  tamper: tampered,
  secure: tampered,
  garage_tamper: tampered,
  locked: [lock, 'locked'],
  unlocked: [lock, 'unlocked'],
  jammed: [lock, 'jammed'],
  unit_automations_pause_disabled: paused,
  unit_automations_pause_enabled: paused,
  auto: [DeviceThermostatBadgeStatic, 'autoIdle'],
  heat: [DeviceThermostatBadgeStatic, 'heat'],
  cool: [DeviceThermostatBadgeStatic, 'cool'],
  on: [lightSwitch, 'on'],
  off: [lightSwitch, 'off'],
  open: [garageDoor, 'open'],
  closed: [garageDoor, 'closed'],
  thermostat_fanauto_low_physical: fan,
  fanauto: fan,
  fanon: fan,
  fanoff: thermostatOff,
  disabled: alarmError,
  malfunction: alarmError,
  stopped: alarmError,
  online: [DeviceCommonBadgeStatic, 'online', 'onDisc'],
  offline: [DeviceCommonBadgeStatic, 'offline', 'onDisc'],
  armed,
  dismissed: armed,
  disarmed: [DeviceAlarmBadgeStatic, 'disarmed'],
  triggered: [DeviceAlarmBadgeStatic, 'triggered'],
}

interface OwnPictures {
  /** As the activity names the devices of the kind. */
  device: string
  /** "level" is any number above 0. */
  byType: Partial<Record<string, Picture>>
}

/** Of events that look otherwise for a kind than for the rest; null where there are none. */
const byKind: Record<DeviceUIType, OwnPictures | null> = {
  contactSensor: {
    device: 'contact',
    byType: {
      open: [badgeOf('contactSensor'), 'noContact'],
      closed: [badgeOf('contactSensor'), 'contact'],
    },
  },
  dimmer: {
    device: 'dimmer',
    byType: { level: [dimmer, 'on'], off: [dimmer, 'off'] },
  },
  flowSensor: null,
  garageDoor: null,
  leakSensor: { device: 'leak', byType: { true: [badgeOf('leakSensor'), 'leak', 'onDisc'] } },
  lock: null,
  motionSensor: { device: 'motion', byType: { true: [badgeOf('motionSensor'), 'motion', 'onDisc'] } },
  repeater: null,
  shades: {
    device: 'shade',
    byType: { level: [badgeOf('shades'), 'open100'], off: [badgeOf('shades'), 'closed'] },
  },
  siren: null,
  switch: null,
  thermostat: { device: 'thermostat', byType: { off: thermostatOff } },
}

const ownPictures = Object.values(byKind)

interface DrawingProps {
  width?: number
  height?: number
}

/** A white line on a disc. */
const onDisc = (fill: string, line: string) =>
  function DiscIcon({ width = 256, height = 256 }: DrawingProps) {
    return (
      <Svg aria-hidden width={width} height={height} viewBox="0 0 256 256" fill="none">
        <Circle cx={128} cy={128} r={128} fill={fill} />
        <Path d={line} stroke="#FFFFFF" strokeWidth={12} strokeLinecap="round" strokeLinejoin="round" />
      </Svg>
    )
  }

const LowBatteryActivityIcon = onDisc(
  '#C93A3A',
  'M70 96h104a10 10 0 0 1 10 10v44a10 10 0 0 1-10 10H70a10 10 0 0 1-10-10v-44a10 10 0 0 1 10-10ZM198 118v20M82 116v24',
)

const WorkOrderActivityIcon = onDisc(
  '#37474F',
  'M182 92a34 34 0 0 1-45 39l-42 48a15 15 0 0 1-21-21l48-42a34 34 0 0 1 39-45l-20 21 3 17 17 3Z',
)

const drawings: Partial<Record<string, ComponentType<DrawingProps>>> = {
  battery: LowBatteryActivityIcon,
  opened: WorkOrderActivityIcon,
  'closed work': WorkOrderActivityIcon,
}
