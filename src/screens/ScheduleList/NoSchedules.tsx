import { plainText, Pressable, Typography, useTheme } from '@habitra/native-ui'
import { ADD_BUTTON } from '../../components/AddButton'
import { useFABBottomTabInset } from '../../components/TabBar'
import { useOnAddSchedule } from './createScheduleEvent'
import { NoSchedulesIllustration } from './NoSchedulesIllustration'
import { localeStrings } from './strings'

/** Says what schedules are for; a tap anywhere begins the first one. */
export function NoSchedules() {
  const { spacing } = useTheme()
  const bottom = useFABBottomTabInset()
  return (
    <Pressable
      role="button"
      onPress={useOnAddSchedule()}
      style={{
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: spacing.xs,
        // Up to the upper edge of the add button.
        paddingBottom: bottom + ADD_BUTTON,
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
