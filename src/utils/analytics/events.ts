import type { AnalyticsEvent } from './types'

export const viewActivityFeedEventData: AnalyticsEvent = {
  name: 'view_activity_feed',
  description: 'Resident clicked view activity feed on kebab menu',
  uiElement: 'Kebab menu - View Activity',
}
export const renameDeviceEventData: AnalyticsEvent = {
  name: 'rename_device',
  description: 'Resident renamed device from widget kebab menu',
  uiElement: 'Kebab menu - renamed device',
}
export const onPressManageAccessEvent: AnalyticsEvent = {
  name: 'manage_access',
  description: 'User clicked Manage Access on a lock',
  uiElement: 'Kebab Menu - Lock',
}
export const onPressDeviceSettingsEvent: AnalyticsEvent = {
  name: 'device_settings',
  description: 'User opened device settings',
  uiElement: 'Kebab menu - Device Settings',
}

/** `kind` is "lock" or "dimmer" for these two, for every other device its type on the platform. */
export const onPressScheduleEventData = (kind: string): AnalyticsEvent => ({
  name: 'view_schedule',
  description: `Resident tapped schedule on the ${kind} kabob`,
  uiElement: `schedule_${kind}`,
})
export const onPressCreateScheduleEventData = (kind: string): AnalyticsEvent => ({
  name: 'create_schedule',
  description: `Resident tapped FAB for new schedule on the ${kind}`,
  uiElement: `create_schedule_${kind}`,
})
export const onDeleteScheduleEventData = (isCommunityDefault: boolean): AnalyticsEvent => ({
  name: 'delete_schedule',
  description: `Resident deleted a ${isCommunityDefault ? 'Community Default' : 'Custom'} Schedule`,
  uiElement: 'delete_schedule button',
})

/** Events of one kind of device, each given the surface its card or menu sits on ("dashboard", "smart home"). */
export const eventsOf =
  (device: string) =>
  (name: string, description: string) =>
  (surface: string): AnalyticsEvent => ({
    name,
    description,
    uiElement: `${surface} - ${device}`,
  })

const thermostat = eventsOf('Thermostat')
export const onPressEditStartAwayModeEvent = thermostat('away_edit_start', 'User started Away mode Edit')
export const onPressEnableAwayModeEvent = thermostat('away_enabled', 'User enabled Away mode')
export const onPressDisableAwayModeEvent = thermostat('away_disabled', 'User disabled Away mode')
export const getKebabMenuEditWidgetEvent = thermostat('Widget_Style', 'Resident selected widget style from device menu')

const camera = eventsOf('Ring Camera')
export const getRingLiveViewEvent = camera('ring_live_view_clicked', 'User clicked Live view button on Ring Device')
export const getRingActivityFeedEvent = camera(
  'ring_activity_feed',
  'User clicked Actvity Feed button on Ring Device', // sic
)

/** `type` is the device's type on the platform. */
export const getTroubleshootEvent = (surface: string, type: string) =>
  eventsOf(type)('device_troubleshooting', 'User clicked start troubleshooting on device card')(surface)

const onDashboardMenu = (name: string, type: string, description: string): AnalyticsEvent => ({
  name,
  description,
  uiElement: `Kebab menu - ${type}`,
})
// sic: the first two begin with a blank.
export const getDeviceAddEvent = (type: string) =>
  onDashboardMenu('widget_added', type, ` Resident added ${type} from widget kebab menu`)
export const getDeviceRemoveEvent = (type: string) =>
  onDashboardMenu('widget_removed', type, ` Resident removed ${type} from widget kebab menu`)
export const getDashboardManageEvent = (type: string) =>
  onDashboardMenu('manage_dashboard', type, `Resident clicked manage dashboard on ${type} kebab menu`)
