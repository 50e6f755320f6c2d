import * as records from '../../hooks/dashboardWidgets'
import { widgetEvent } from '../../utils/analytics'
import type { DashboardWidget } from '../../utils/userPreferences'
import { useDashboardOptions } from './useDashboardOptions'

/** Returns a function that gives the end of a widget's menu: add or remove it, open the dashboard's editor. */
export function useWidgetMenuFn() {
  const getOptions = useDashboardOptions()
  return (widget: DashboardWidget) =>
    getOptions(widget, {
      // The last widget stays, so that the dashboard is never empty by accident.
      offersSingle: () => false,
      onAdded: () => widgetEvent(widget.type, 'widget_added'),
      onRemoved: () => widgetEvent(widget.type, 'widget_removed'),
    })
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
