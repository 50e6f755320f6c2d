/*
 * Renders an icon that, on a press, first logs an analytics event and then navigates to the
 * `ManageDashboard` screen.
 */
import { DashboardEdit } from '@habitra/icons'
import { PressableOpacity, touchReach, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { logEvent, type AnalyticsEvent } from '../../utils/analytics'

/** Opens the editor of the dashboard's widgets. */
export function DashboardEditButton() {
  const { colors } = useTheme()
  const { navigate } = useNavigation()
  const edit = () => {
    logEvent(dashboardEditStartEventData)
    navigate('ManageDashboard')
  }
  return (
    <PressableOpacity
      role="button"
      aria-label="Edit Dashboard"
      accessibilityHint="Navigates to edit dashboard screen"
      onPress={edit}
      style={touchReach(12)}
    >
      <DashboardEdit size={24} color={colors.primary} />
    </PressableOpacity>
  )
}

/**
 * Stands below the component that uses it, which works because `edit` reads it on a press, long
 * after the whole module has been evaluated.
 */
const dashboardEditStartEventData: AnalyticsEvent = {
  name: 'dashboard_edit_start',
  description: 'Resident clicked into edit Dashboard',
  uiElement: 'Dashboard tab - edit icon',
}
