import { drawEach, HStack, plainText, Typography, useTheme, VStack } from '@habitra/native-ui'
import type { ThemeColor } from '@habitra/tokens'
import { View } from 'react-native'
import { useFormatDate } from '../../../hooks/language'
import type { ScheduleEvent } from '../../../utils/automations'
import { toDraft } from '../draft'
import { presetStrings } from '../presetStrings'
import { localeStrings } from '../strings'
import { getStatusText } from '../summary'
import { ThermostatModeSign } from './ScheduleDeviceBadge'

/** The community's presets on a thermostat: only to be looked at. */
export function HBTRSchedules({ schedules = [] }: { schedules?: readonly ScheduleEvent[] }) {
  const { spacing } = useTheme()
  return (
    <VStack spacing={spacing.xs}>
      {drawEach(schedules, (schedule) => (
        <HBTRScheduleItem key={schedule.id} schedule={schedule} />
      ))}
    </VStack>
  )
}

function HBTRScheduleItem({ schedule }: { schedule: ScheduleEvent }) {
  const { colors, colorByMode, isDarkMode, rounding, spacing } = useTheme()
  const { formatWeekday } = useFormatDate()
  const draft = toDraft(schedule)
  const mode = draft.device_attribute_effects.findLast(({ attribute }) => attribute === 'mode')?.target_state ?? ''
  const ground = modeGrounds[mode]
  const dateTime = getStatusText(draft, undefined, {
    everyday: localeStrings.everyday,
    weekdays: localeStrings.weekdays,
    weekends: presetStrings.weekend,
    getDayName: (day) => formatWeekday(day, 'EEE'),
  })
  return (
    <HStack
      align="center"
      justify="space-between"
      aria-disabled
      style={{
        height: 60,
        paddingHorizontal: spacing.md,
        borderRadius: rounding.xxl,
        backgroundColor: `${ground ? colors[ground] : colorByMode('gray100', 'gray700')}BF`,
        opacity: 0.5,
      }}
    >
      <View style={{ flexShrink: 1 }}>
        <Typography {...plainText} variation="semibold.title.six" numberOfLines={1}>
          {draft.name}
        </Typography>
        <Typography variation="regular.caps.medium" color={isDarkMode ? 'gray100' : 'gray700'}>
          {dateTime}
        </Typography>
      </View>
      <HStack align="center" spacing={spacing.xs} style={{ marginLeft: spacing.xs }}>
        <Typography variation="semibold.caps.large">{presetStrings.active}</Typography>
        <ThermostatModeSign mode={mode} />
      </HStack>
    </HStack>
  )
}

const modeGrounds: Record<string, ThemeColor | undefined> = {
  auto: 'purpleMutedBackground',
  cool: 'blueMutedBackground',
  heat: 'redSalmonMutedBackground',
}
