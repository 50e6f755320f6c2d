/*
 * Holds the analytics events of both editors. Saving and cancelling have fixed event data that the
 * screens log themselves, while adding and removing a widget go through functions that build the
 * text and log it at once.
 */
import { logEvent, type AnalyticsEvent } from '../../utils/analytics'

export const dashboardEditSaveEventData: AnalyticsEvent = {
  name: 'dashboard_edit_save',
  description: 'Resident saved changes to the Dashboard',
  uiElement: 'Edit Dashboard - save icon',
}

export const dashboardEditCancelEventData: AnalyticsEvent = {
  name: 'dashboard_edit_cancel',
  description: 'Resident canceled changes to the Dashboard',
  uiElement: 'Edit Dashboard - cancel icon',
}

/**
 * The first call fixes the event's name and sentence, the second logs it for one widget.
 */
const widgetEvent =
  (name: string, describe: (label: string) => string) => (widgetType: string, deviceType?: string) => {
    // The device's type wins when it is known. Without one, rent_pay becomes "rent pay" and the
    // element "Edit Dashboard - rent pay".
    const label = (deviceType ?? widgetType).replace('_', ' ')
    logEvent({ name, description: describe(label), uiElement: `Edit Dashboard - ${label}` })
  }

export const addWidgetEvent = widgetEvent('widget_added', (label) => `Resident added ${label} widget to dashboard`)
export const removeWidgetEvent = widgetEvent(
  'widget_removed',
  (label) => `Resident removed ${label} widget from dashboard`,
)

export const manageScenesSavedEventData: AnalyticsEvent = {
  name: 'manage_scenes_saved',
  description: 'Resident clicked save scenes on edit page',
  uiElement: 'Scenes Widget - Edit screen',
}

export const manageScenesCanceledEventData: AnalyticsEvent = {
  name: 'manage_scenes_canceled',
  description: 'Resident clicked manage scenes on widget kebab menu',
  uiElement: 'Scenes Widget - Edit screen',
}
