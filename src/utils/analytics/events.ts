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
const eventsOf =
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
export const getHeatModeEvent = thermostat('heat_mode', 'User set Thermostat to heat mode')
export const getCoolModeEvent = thermostat('cool_mode', 'User set Thermostat to cool mode')
export const getOffModeEvent = thermostat('off_mode', 'User set Thermostat to off mode')
export const getFanOnEvent = thermostat('thermostat_fan_on_mode', 'User set fan to on mode')
export const getFanAutoEvent = thermostat('thermostat_fan_auto_mode', 'User set fan to auto mode')
export const getThermostatHeatIncrementEvent = thermostat('thermostat_heat_increment', 'User set Heat Setpoint up')
export const getThermostatHeatDecrementEvent = thermostat('thermostat_heat_decrement', 'User set Heat Setpoint down')
export const getThermostatCoolIncrementEvent = thermostat('thermostat_cool_increment', 'User set Cool Setpoint up')
export const getThermostatCoolDecrementEvent = thermostat('thermostat_cool_decrement', 'User set Cool Setpoint down')
export const getKebabMenuEditWidgetEvent = thermostat('Widget_Style', 'Resident selected widget style from device menu')

const garageDoor = eventsOf('Garage Door')
export const getGarageOpenEvent = garageDoor('garage_door_open', 'User clicked Open button on Garage Door')
export const getGarageCloseEvent = garageDoor('garage_door_closed', 'User clicked Close button on Garage Door')

const lock = eventsOf('Lock')
export const getLockUnlockedEvent = lock('device_unlocked', 'Resident unlocked unit lock')
export const getLockLockedEvent = lock('device_locked', 'Resident locked unit lock')

const shades = eventsOf('Shades')
export const getShadesOpenEvent = shades('shades_open_clicked', 'User clicked Open button on Shades')
export const getShadesCloseEvent = shades('shades_close_clicked', 'User clicked Close button on Shades')
export const getShadesCustomEvent = shades('shades_level_set', 'User set custom level on Shades')

const dimmer = eventsOf('Dimmer')
export const getDimmerOnEvent = dimmer('dimmer_on_clicked', 'User clicked ON button on Dimmer')
export const getDimmerOffEvent = dimmer('dimmer_off_clicked', 'User clicked Off button on Dimmer')
export const getDimmerCustomEvent = dimmer('dimmer_level_set', 'User set custom level on Dimmer')

const lightSwitch = eventsOf('Switch')
export const getSwitchOnEvent = lightSwitch('switch_on_clicked', 'User clicked On button on Switch')
export const getSwitchOffEvent = lightSwitch('switch_off_clicked', 'User clicked Off button on Switch')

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
