import { DeviceFamilyBadge } from '@habitra/device-kit'
import { useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { ThermostatSign } from '../../../components/ThermostatSign'
import { convertEffectsToAttributes, getOutcomeRules } from '../../../utils/deviceOutcomes'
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
    const { kind, schedule } = getOutcomeRules(deviceType) ?? {}
    if (kind === 'thermostat') return <ThermostatModeSign mode={values.mode} isFaint={isAwayModeOn} />
    return kind && <DeviceFamilyBadge kind={kind} status={schedule?.getPicture(values)} size={24} fillContainer />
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
