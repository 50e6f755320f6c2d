import { logEvent } from './logEvent'

/** Counts what a resident did in the menu of a dashboard widget: "widget_added", "widget_removed" or another name. */
export function widgetEvent(widgetType: string, name: string) {
  logEvent({ name, description: describe(widgetType, name), uiElement: `Kebab menu - ${widgetType}` })
}

function describe(widgetType: string, name: string) {
  if (name === 'widget_added') return ` Resident added ${widgetType} from widget kebab menu` // sic: with the blank
  if (name === 'widget_removed') return `Resident removed ${widgetType} from widget kebab menu`
  return `Resident clicked manage dashboard on ${widgetType} kebab menu`
}
