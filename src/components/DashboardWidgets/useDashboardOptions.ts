import { useNavigation } from '@react-navigation/native'
import { useUpdateWidgets } from '../../hooks/dashboardWidgets'
import { useIsLayoutKnown, useUserPreferences } from '../../hooks/userPreferences'
import { common } from '../../utils/strings'
import type { DashboardWidget } from '../../utils/userPreferences'
import { MenuIcon, type MenuOption } from '../Menu'

interface DashboardChoice {
  /** Whether a dashboard of a single widget can be changed; `isShown` says that the widget is this one. */
  offersSingle?: (isShown: boolean) => boolean
  onAdded?: () => void
  onRemoved?: () => void
  onManage?: () => void
}

/** Returns a function that gives a menu's options for the dashboard: add the widget or take it off, open the editor. */
export function useDashboardOptions() {
  const { navigate } = useNavigation()
  const { data: preferences } = useUserPreferences()
  const isLayoutKnown = useIsLayoutKnown()
  const { add, remove, hasWidget } = useUpdateWidgets()
  const { add_to_dashboard, remove_from_dashboard, manage_dashboard_label } = common.localeStrings

  return (widget: DashboardWidget, choice: DashboardChoice = {}): MenuOption[] => {
    const { offersSingle = () => true, onAdded, onRemoved, onManage } = choice
    const manage: MenuOption = {
      label: manage_dashboard_label,
      StartAdornment: MenuIcon.DashboardEdit,
      onPress: () => {
        navigate('ManageDashboard')
        onManage?.()
      },
    }
    const isShown = hasWidget(widget)
    const isSingle = preferences?.dashboard.widgets.length === 1
    // Until the layout is known, a widget that is drawn may be missing from it, and would be offered a second time.
    if (!isLayoutKnown || (isSingle && !offersSingle(isShown))) return [manage]
    const toggle: MenuOption = isShown
      ? {
          label: remove_from_dashboard,
          StartAdornment: MenuIcon.MinusCircle,
          onPress: () => remove(widget, onRemoved),
        }
      : {
          label: add_to_dashboard,
          StartAdornment: MenuIcon.PlusCircle,
          onPress: () => add(widget, onAdded),
        }
    return [toggle, manage]
  }
}
