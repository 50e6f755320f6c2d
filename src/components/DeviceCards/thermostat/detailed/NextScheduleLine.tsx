import { TZDateMini } from '@date-fns/tz/date/mini'
import { DeviceCardSubtext, DeviceConfig, type DeviceRecord } from '@habitra/device-kit'
import { Calendar } from '@habitra/icons'
import { Pressable, Skeleton, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { useLiveTime } from '../../../../hooks/useLiveTime'
import { useTimezone } from '../../../../hooks/useTimezone'
import { useFormatDate } from '../../../../hooks/language'
import { useDeviceEventsQuery } from '../../../../hooks/schedules'
import { getNextSchedule } from '../../../../utils/automations'
import { a11y } from '../../../../utils/strings'
import { HBTRScheduleIcon } from '../../../HBTRScheduleIcon'
import { localeStrings } from '../strings'
import { getFormattedNextSchedule } from './nextSchedule'

/** What the thermostat's schedules do next; leads to them. */
export function NextScheduleLine({ device: { id, name, type, paused } }: { device: DeviceRecord }) {
  const { spacing } = useTheme()
  const { navigate } = useNavigation()
  const { temperatureScale } = DeviceConfig.useConfig()
  const { format } = useFormatDate()
  const { data: automations, errorUpdateCount, isFetching, refetch } = useDeviceEventsQuery(id)
  const now = useLiveTime()
  // The hours of schedules count at home: the resident may be travelling.
  const timezone = useTimezone(automations?.length ? [] : undefined)
  const today = timezone ? new TZDateMini(now, timezone) : new Date(now)

  const isUnknown = !automations && !paused
  // After a failure the button stays through each new try, and the keyboard with it.
  if (isUnknown && errorUpdateCount === 0) return <Skeleton width={120} textVariation="regular.caption.large" />

  const nextSchedule = getNextSchedule({ automations, today })
  // On a narrow phone the time goes to the second line as a whole.
  const formatUnbroken = (date: Date, pattern: string) => format(date, pattern).replaceAll(' ', '\u00a0')
  const getText = () => {
    if (paused) return localeStrings.paused_by_away_mode
    if (isUnknown) return localeStrings.schedules_unavailable
    return nextSchedule
      ? getFormattedNextSchedule({ nextSchedule, temperatureScale, today, format: formatUnbroken })
      : localeStrings.no_schedules_set_up
  }
  const openSchedules = () =>
    navigate('ScheduleList', { id, deviceName: name, deviceType: type }, { merge: true, pop: true })
  return (
    <Pressable
      role="button"
      accessibilityHint={isUnknown ? undefined : a11y.localeStrings.schedule_a11y_hint}
      onPress={isUnknown ? () => void refetch({ cancelRefetch: false }) : openSchedules}
      hitSlop={spacing.xs}
      style={{ minHeight: 24, justifyContent: 'center', opacity: isUnknown && isFetching ? 0.6 : 1 }}
    >
      <DeviceCardSubtext
        cardSize="large"
        text={getText()}
        iconLeft={nextSchedule?.is_system_generated ? HBTRScheduleIcon : Calendar}
      />
    </Pressable>
  )
}
