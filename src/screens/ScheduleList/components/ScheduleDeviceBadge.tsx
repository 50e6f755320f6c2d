import {
  DeviceDimmerBadge,
  DeviceGarageDoorBadge,
  DeviceLockBadge,
  DeviceShadesBadge,
  DeviceSwitchBadge,
  type DeviceBadgeProps,
} from '@habitra/device-kit'
import { useTheme } from '@habitra/native-ui'
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { ThermostatSign } from '../../../components/ThermostatSign'
import { convertEffectsToAttributes, type ByType, type OutcomeType } from '../../../utils/deviceOutcomes'
import type { ScheduleDraft } from '../draft'

interface ScheduleDeviceBadgeProps {
  deviceType: string
  schedule: ScheduleDraft
  isAwayModeOn: boolean
}

/** Pictures what a schedule does. */
export function ScheduleDeviceBadge({ deviceType, schedule, isAwayModeOn }: ScheduleDeviceBadgeProps) {
  const { spacing } = useTheme()
  const values = convertEffectsToAttributes(schedule.device_attribute_effects)
  const getPicture = () => {
    if (deviceType === 'thermostat') return <ThermostatModeSign mode={values.mode} isFaint={isAwayModeOn} />
    const badge = badges[deviceType]
    return badge && <badge.Badge status={badge.getStatus(values)} size={24} fillContainer />
  }
  return (
    <View aria-hidden style={{ marginRight: spacing.xs }}>
      {getPicture()}
    </View>
  )
}

type Values = ReturnType<typeof convertEffectsToAttributes>

export function ThermostatModeSign({ mode = 'off', isFaint = false }: { mode?: Values[string]; isFaint?: boolean }) {
  const kind = (['auto', 'cool', 'heat', 'off'] as const).find((each) => each === mode)
  return kind && <ThermostatSign kind={kind} size={24} style={{ opacity: isFaint ? 0.5 : 1 }} />
}

interface BadgeOfKind {
  Badge: ComponentType<DeviceBadgeProps>
  getStatus: (values: Values) => DeviceBadgeProps['status']
}

const badges: ByType<Exclude<OutcomeType, 'thermostat'>, BadgeOfKind> = {
  entry_control: { Badge: DeviceLockBadge, getStatus: ({ locked }) => (locked === true ? 'locked' : 'unlocked') },
  garage_door_controller: {
    Badge: DeviceGarageDoorBadge,
    getStatus: ({ open }) => (open === true ? 'open' : 'closed'),
  },
  switch_binary: { Badge: DeviceSwitchBadge, getStatus: ({ on }) => (on === true ? 'on' : 'off') },
  switch_multilevel: { Badge: DeviceDimmerBadge, getStatus: ({ level }) => (level === 0 ? 'off' : 'on') },
  shade_control: { Badge: DeviceShadesBadge, getStatus: ({ level }) => getShadesStatus(Number(level)) },
}

function getShadesStatus(level: number) {
  if (!(level >= 1 && level <= 100)) return 'closed'
  if (level <= 25) return 'open25'
  if (level <= 50) return 'open50'
  return level <= 75 ? 'open75' : 'open100'
}
