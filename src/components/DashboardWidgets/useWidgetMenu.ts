import { useNavigation } from '@react-navigation/native'
import * as records from '../../hooks/dashboardWidgets'
import { useUpdateWidgets } from '../../hooks/dashboardWidgets'
import { useIsLayoutKnown, useUserPreferences } from '../../hooks/userPreferences'
import { widgetEvent } from '../../utils/analytics'
import { common } from '../../utils/strings'
import type { DashboardWidget } from '../../utils/userPreferences'
import { MenuIcon, type MenuOption } from '../Menu'

/** Returns a function that gives the end of a widget's menu: add or remove it, open the dashboard's editor. */
export function useWidgetMenuFn() {
  const { navigate } = useNavigation()
  const { data: preferences } = useUserPreferences()
  const isKnown = useIsLayoutKnown()
  const { add, remove, hasWidget } = useUpdateWidgets()
  // The last widget stays, so that the dashboard is never empty by accident.
  const isSingle = preferences?.dashboard.widgets.length === 1

  return (widget: DashboardWidget): MenuOption[] => {
    const manage = {
      label: common.localeStrings.manage_dashboard_label,
      StartAdornment: MenuIcon.DashboardEdit,
      onPress: () => navigate('ManageDashboard'),
    }
    // Until the layout is known, a widget that is drawn may be missing from it, and would be offered a second time.
    if (isSingle || !isKnown) return [manage]
    const toggle = hasWidget(widget)
      ? {
          label: common.localeStrings.remove_from_dashboard,
          StartAdornment: MenuIcon.MinusCircle,
          onPress: () => {
            remove(widget)
            widgetEvent(widget.type, 'widget_removed')
          },
        }
      : {
          label: common.localeStrings.add_to_dashboard,
          StartAdornment: MenuIcon.PlusCircle,
          onPress: () => {
            add(widget)
            widgetEvent(widget.type, 'widget_added')
          },
        }
    return [toggle, manage]
  }
}

/** The same for each widget that stands on a dashboard once. */
export function useWidgetMenu() {
  const getOptions = useWidgetMenuFn()
  return {
    home_security: getOptions(records.dashboardHomeSecurityWidget),
    broadcast_messages: getOptions(records.dashboardBroadcastWidget),
    service_requests: getOptions(records.dashboardServiceRequestsWidget),
    my_access: getOptions(records.dashboardMyAccessWidget),
    access_pass: getOptions(records.dashboardAccessPassWidget),
    rent_pay: getOptions(records.dashboardRentPayWidget),
    scenes_list: getOptions(records.dashboardSceneListWidget),
    amenities: getOptions(records.dashboardAmenitiesWidget),
  }
}
