import { Timer } from '@habitra/icons'
import { PressableOpacity, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { getDefaultActivityFeedParams } from '../../utils/units'
import type { ActivityRoutes, StackNavigation } from '../navigation'

export const activityFeedButtonLabelText = 'Activity Feed'

/** Opens what has happened at home in the last seven days. */
export function ActivityFeedButton() {
  const { colors } = useTheme()
  const { navigate } = useNavigation<StackNavigation<ActivityRoutes>>()
  return (
    <PressableOpacity
      role="button"
      aria-label={activityFeedButtonLabelText}
      accessibilityHint="Navigates to Activity Feed"
      onPress={() =>
        navigate('ActivityFeedTabNavigator', { screen: 'ActivityFeed', params: getDefaultActivityFeedParams() })
      }
    >
      <Timer color={colors.primary} size={32} />
    </PressableOpacity>
  )
}
