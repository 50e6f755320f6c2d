import { widgetEvent } from '../../utils/analytics'
import { singleWidgets, type DashboardWidget, type SingleWidgetType } from '../../utils/userPreferences'
import type { MenuOption } from '../Menu'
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

/** The ends of the menus of all widgets that a dashboard has only once. */
export function useWidgetMenu() {
  const getOptions = useWidgetMenuFn()
  const options = Object.values(singleWidgets).map((widget) => [widget.type, getOptions(widget)])
  return Object.fromEntries(options) as Record<SingleWidgetType, MenuOption[]>
}
