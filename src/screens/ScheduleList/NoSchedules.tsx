import { plainText, Typography, useTheme } from '@habitra/native-ui'
import { Pressable } from 'react-native'
import { useBottomTabInsets } from '../../components/TabBar'
import { useOnAddSchedule } from './createScheduleEvent'
import { NoSchedulesIllustration } from './NoSchedulesIllustration'
import { localeStrings } from './strings'

/** Says what schedules are for; a tap anywhere begins the first one. */
export function NoSchedules() {
  const { spacing } = useTheme()
  const { bottom } = useBottomTabInsets()
  return (
    <Pressable
      role="button"
      onPress={useOnAddSchedule()}
      style={{
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: spacing.xs,
        // The add button, too, stands above the tabs.
        paddingBottom: bottom + 72,
      }}
    >
      <NoSchedulesIllustration />
      <Typography
        {...plainText}
        variation="semibold.title.three"
        color="primary"
        style={{ marginTop: 40, textAlign: 'center' }}
      >
        {localeStrings.no_schedules}
      </Typography>
      <Typography style={{ textAlign: 'center' }}>{localeStrings.schedules_allow}</Typography>
    </Pressable>
  )
}
