/*
 * Holds the parameters for each modal route, so that a screen can be opened by name with records
 * that fit it. The constants above the map are shared by several routes: a changed id moves each
 * screen that uses it. Routes set to undefined open without parameters. The ModalRoutes annotation
 * makes the compiler refuse an unknown route or parameters of the wrong shape.
 */
import type { ModalRoutes } from '../src/components/navigation'

/**
 * ReportDeviceIssue gets this object whole, while DeviceActivityFeed and DeviceName take only the
 * number 2001 and call it id.
 */
const device = { deviceId: 2001 }
/**
 * ScheduleList gets this very object, CreateScheduleOptions a copy with an empty schedules list.
 * The settings and away mode routes take only 2002, as deviceId.
 */
const thermostat = { id: 2002, deviceName: 'Living Room', deviceType: 'thermostat' }
/**
 * LiveView takes this number as deviceId, RingDeviceActivityFeed as id.
 */
const camera = 61
const request = 'request-1042'
const scene = { id: 702, name: 'Movie Time', icon: 'film', color: '#1479BC', device_states: [] }
/**
 * Without as const, values such as 'anytime' would widen to string and no longer fit a type that
 * lists the permitted words.
 */
const payload = {
  workspace_id: '1',
  category_id: 'plumbing',
  subcategory_id: null,
  objective_text: 'Dripping',
  is_emergency: false,
  entry_permission: 'anytime',
  entry_instructions: '',
  appt_pref_local_date: null,
  appt_pref_timeframe: null,
} as const

/** What opens above the tabs, with the records of Ben's home that each screen shows. */
export const screens: ModalRoutes = {
  SupportModal: undefined,
  SabbathMode: undefined,
  NewBuildingCode: undefined,
  CreateScene: undefined,
  AdditionalSettings: undefined,
  HVACMonthlyUsage: undefined,
  DeviceActivityFeed: { id: device.deviceId },
  DeviceName: { id: device.deviceId, title: 'Front Door' },
  DeviceSettingsNavigator: {
    screen: 'ThermostatSettings',
    params: { deviceId: thermostat.id, deviceModel: '' },
  },
  AutomationsNavigator: undefined,
  ChangeUnit: undefined,
  MyAccess: { name: 'Ben Whitaker' },
  GuestAccess: undefined,
  LiveView: { deviceId: camera },
  RingDeviceActivityFeed: { id: camera },
  RingRecording: { activityId: 6103 },
  SecuritySettings: undefined,
  SecurityAlert: undefined,
  ScheduleList: thermostat,
  CreateScheduleOptions: { ...thermostat, schedules: [] },
  IntercomCall: { token: '', roomName: '' },
  ExecuteScene: { scene },
  TermsOfService: undefined,
  FeatureHighlight: { type: 'NewLook' },
  ServiceRequest: { id: request },
  EditAppointmentPreference: { serviceRequestId: request },
  ImageDisplay: { sourceUrl: '/favicon.ico' },
  RateServiceRequest: { id: request },
  NewServiceRequest: undefined,
  NewServiceRequestUrgentConfirmation: { confirmText: 'Urgent?', payload, formKey: '' },
  BroadcastMessage: { id: 'message-2' },
  ReservationsHistoryList: undefined,
  Reservations: { screen: 'AmenityDetail', params: { amenityId: 'amenity-rooftop' } },
  PackageHistory: undefined,
  PackageDetails: { id: 7002 },
  ContactsModal: { initialScreen: 'Contacts', activationType: 'permanent' },
  AppTour: { source: 'newLook' },
  AwayModeSettings: { deviceId: thermostat.id },
  AwayModeSettingsNotConfigured: { deviceId: thermostat.id },
  Inbox: undefined,
  DeviceReportsNavigator: { screen: 'ReportDeviceIssue', params: device },
  MoreNavigator: undefined,
  NetworkNavigator: undefined,
  ManageScenes: undefined,
  ManageDashboard: undefined,
  LeakAlertNavigator: { screen: 'ConfirmLeak', params: {} },
}
