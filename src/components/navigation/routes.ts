import type { DeviceRecord } from '@habitra/device-kit'
import type { NavigatorScreenParams } from '@react-navigation/native'
import type { NotificationPayload } from '../../app/store/atoms/notification'
import type { DeviceAttributeValues } from '../../utils/deviceOutcomes'
import type { AccessItem } from '../../utils/accessItems'
import type { ReservationDraft } from '../../utils/amenities'
import type { ScheduleEvent } from '../../utils/automations'
import type { ImportedContact } from '../../utils/contacts'
import type { MarketplaceIntegration } from '../../utils/marketplace'
import type { ResidentNotification } from '../../utils/residentNotifications'
import type { Scene } from '../../utils/scenes'
import type {
  NewServiceRequestParams,
  NewServiceRequestPayload,
  ServiceRequestStatus,
} from '../../utils/serviceRequests'
import type { GuestActivationType } from '../../utils/unitAccess'
import type { ActivityFeedParams, UnitInfo } from '../../utils/units'

/**
 * Every route of the app with the parameters that it is opened with, a record for each stack.
 *
 * - `useNavigation()` knows what opens from everywhere: the root stack and all that lies above the tabs.
 * - A screen inside another stack opens its neighbours with `useNavigation<StackNavigation<SupportRoutes>>()`.
 * - From outside, a stack opens at one of its screens: `navigate('MoreNavigator', { screen: 'Settings' })`.
 * - What lies inside the tabs is returned to: `dispatch(returnTo('TabNavigator', { screen: 'AccessNavigator' }))`.
 */
export type RouteParams = RootRoutes & ModalRoutes

export type RouteName = keyof RouteParams

/** The routes that open by their name alone. */
export type PlainRouteName = { [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never }[RouteName]

/** Opens a stack at one of its screens, with that screen's parameters. */
type Inside<Routes extends object> = NavigatorScreenParams<Routes>

/** The root stack shows one of these at a time, "Root" together with "Login". */
type RootRoutes = SignedOutRoutes & SignedInRoutes

/** What comes before everything else, signed in or not. */
type UnaskedRoutes = {
  UpdateRequired: undefined
  Registration: { inviteToken: string }
}

export type SignedOutRoutes = UnaskedRoutes & {
  Root: undefined
  Login: undefined
}

export type SignedInRoutes = UnaskedRoutes & {
  UnitSelect: undefined
  PersonaLoadingScreen: undefined
  TabNavigator: Inside<TabRoutes> | undefined
  OnboardingAppTour: { source: 'onboarding' }
}

export type RegistrationRoutes = {
  SignUp: { inviteToken: string }
  Preferences: { email: string; password: string }
}

/** A screen that keeps its unit hands it to the screens that it opens: the app may have switched to another unit meanwhile. */
export type OfUnit = { unit?: UnitInfo }

/** What opens above the tabs. An `id` is that of the record shown. */
export type ModalRoutes = {
  SupportModal: (Inside<SupportRoutes> & OfUnit) | undefined
  SabbathMode: undefined
  NewBuildingCode: undefined
  CreateScene: { intitialPage?: 'SceneName' | 'ScenePage' } | undefined
  AdditionalSettings: undefined
  HVACMonthlyUsage: undefined
  DeviceActivityFeed: { id: number }
  /** `title` is the name that the device has. */
  DeviceName: { id: number; title: string; attributes?: DeviceRecord['attributes']; deviceType?: string }
  DeviceSettingsNavigator: Inside<DeviceSettingsRoutes>
  AutomationsNavigator: Inside<AutomationRoutes> | undefined
  ChangeUnit: undefined
  /** `itemID` is one of the codes or passes that the person called `name` has. */
  MyAccess: { name: string; itemID?: number | string }
  GuestAccess: Inside<GuestAccessRoutes> | undefined
  LiveView: { deviceId: number }
  RingDeviceActivityFeed: { id: number }
  RingRecording: { activityId: number | string }
  SecuritySettings: undefined
  /** With a `status` it is a preview, whose buttons do nothing. */
  SecurityAlert: ({ status?: 'armed' | 'disarmed' | 'triggered' } & OfUnit) | undefined
  ScheduleList: ScheduledDevice
  CreateScheduleOptions: ScheduledDevice & { schedules: ScheduleEvent[] }
  IntercomCall: { token: string; roomName: string }
  /** Without `unitId` in the current unit. A browser may load the screen long after the tap: `tappedAt` keeps its time. */
  ExecuteScene: { scene: Scene; unitId?: number; tappedAt?: number }
  TermsOfService: undefined
  FeatureHighlight: { type: 'NewLook' | 'ServiceRequest' }
  ServiceRequest: { id: string; shouldNavigateToRate?: boolean }
  EditAppointmentPreference: { serviceRequestId: string } & OfUnit
  ImageDisplay: { sourceUrl: string }
  RateServiceRequest: { id: string } & OfUnit
  NewServiceRequest: (NewServiceRequestParams & OfUnit) | undefined
  /** `payload` is the request as it will be sent, but for its urgency; `formKey` is the route of its form. */
  NewServiceRequestUrgentConfirmation: {
    confirmText: string
    payload: NewServiceRequestPayload
    formKey: string
  } & OfUnit
  BroadcastMessage: { id: string }
  ReservationsHistoryList: undefined
  Reservations: Inside<ReservationRoutes>
  PackageHistory: undefined
  PackageDetails: { id: number }
  ContactsModal: ContactsParams & { initialScreen: keyof ContactsRoutes }
  AppTour: { source: 'newLook' }
  AwayModeSettings: { deviceId: number } & OfUnit
  AwayModeSettingsNotConfigured: { deviceId: number } & OfUnit
  /** Marks the notification as read. */
  Inbox: { notificationId?: number } | undefined
  DeviceReportsNavigator: Inside<DeviceReportRoutes>
  MoreNavigator: Inside<MoreRoutes> | undefined
  NetworkNavigator: Inside<NetworkRoutes> | undefined
  ManageScenes: undefined
  ManageDashboard: undefined
  LeakAlertNavigator: Inside<LeakAlertRoutes> | LeakAlertRoutes['LeakAlert']
}

type ScheduledDevice = { id: number; deviceName: string; deviceType: string }

// The tabs

export type TabRoutes = {
  HomeNavigator: Inside<HomeRoutes> | undefined
  SmartHomeNavigator: Inside<SmartHomeRoutes> | undefined
  AccessNavigator: Inside<AccessRoutes> | undefined
  CommunityNavigator: Inside<CommunityRoutes> | undefined
  ActivityNavigator: Inside<ActivityRoutes> | undefined
}

/** "ScheduleList" is also one of the modal routes. */
export type HomeRoutes = {
  Dashboard: { frostedGlassEffect?: boolean } | undefined
  ScheduleList: ScheduledDevice
} & ActivityRoutes

export type SmartHomeRoutes = { SmartHome: Inside<SmartHomeTabRoutes> | undefined }

export type SmartHomeTabRoutes = {
  Devices: undefined
  Automations: undefined
  /** `rebootDate` announces a reboot of the hub; ISO 8601. */
  Hub: { rebootDate?: string } | undefined
}

export type AccessRoutes = { Access: undefined }

export type CommunityRoutes = { Community: Inside<CommunityTabRoutes> | undefined } & ActivityRoutes

export type CommunityTabRoutes = {
  Home: undefined
  Broadcasts: undefined
  ServiceRequests: { state?: ServiceRequestStatus } | undefined
  Amenities: { tab?: 'AmenitiesList' | 'ReservationsList' } | undefined
  PackagesList: undefined
}

/** The feeds open inside the tabs of the home, the community and the activity. */
export type ActivityRoutes = {
  ActivityFeedTabNavigator: (Inside<ActivityTabRoutes> & { shouldHideBack?: boolean }) | undefined
  ActivityFeedFilters: ActivityFeedParams
}

export type ActivityTabRoutes = {
  ActivityFeed: ActivityFeedParams | undefined
  CommunityActivityFeed: undefined
}

// The stacks above the tabs

export type SupportRoutes = HelpRoutes & TroubleshootRoutes

export type HelpRoutes = {
  Support: undefined
  ContactUs: { navFromTroubleshooting?: boolean } | undefined
  SupportContactUsNudge: undefined
  Feedback: undefined
  HelpCenter: undefined
}

/** The device in question, as it was when its troubleshooting began. */
export interface TroubleshootRouteParams extends Pick<DeviceRecord, 'id' | 'type' | 'attributes'> {
  /** Whether the app was closed while it waited for the hub, and goes on waiting. */
  isReturning?: boolean
  /** The test that failed. */
  previousScreen?: keyof TroubleshootRoutes
}

/** `ticket` has the address to which support will write, `apiTicket` the number that support has given the ticket. */
interface SubmittedTicket {
  ticket: { email: string }
  apiTicket: { ticket?: { id?: number | string } }
}

export type TroubleshootRoutes = {
  TroubleshootDeviceList: undefined
  TroubleshootHubReboot: TroubleshootRouteParams
  TroubleshootHubManualReboot: TroubleshootRouteParams
  TroubleshootHubSuccess: TroubleshootRouteParams
  TroubleshootHubBoxSync: TroubleshootRouteParams
  TroubleshootLowBatteryError: TroubleshootRouteParams
  TroubleshootLockJammedError: TroubleshootRouteParams
  TroubleshootCantFixError: TroubleshootRouteParams
  TroubleshootContactSupport: TroubleshootRouteParams
  TroubleshootContactSubmitted: TroubleshootRouteParams & SubmittedTicket
  TroubleshootLockStatusTest: TroubleshootRouteParams
  TroubleshootLockControlsTest: TroubleshootRouteParams
  TroubleshootLockSoundTest: TroubleshootRouteParams
  TroubleshootLockPhysicalTest: TroubleshootRouteParams
  TroubleshootLockRebootTest: TroubleshootRouteParams
  TroubleshootLockPowerCycle: TroubleshootRouteParams
  LockTroubleshootSuccess: TroubleshootRouteParams
  TroubleshootThermostatBatteryTest: TroubleshootRouteParams
  TroubleshootThermostatPhysicalTest: TroubleshootRouteParams
  TroubleshootThermostatRebootTest: TroubleshootRouteParams
  TroubleshootSensorPhysicalTest: TroubleshootRouteParams
  TroubleshootSensorRebootTest: TroubleshootRouteParams
  TroubleshootSensorBatteryTest: TroubleshootRouteParams
}

/** Behind "CreateScene". */
export type SceneRoutes = {
  ScenePage: undefined
  SceneName: undefined
  SceneIcon: undefined
  DeviceList: undefined
  /** `attributes` are the states that the scene gives the device, by their names. */
  DeviceOutcome: { device: DeviceRecord; attributes: DeviceAttributeValues }
}

export type AutomationRoutes = {
  Automation: undefined
  Name: undefined
  Triggers: undefined
  Trigger: { device: DeviceRecord }
  Outcomes: undefined
  DeviceEffect: { device: DeviceRecord }
  DeviceEffectSelect: undefined
  SceneEffectSelect: undefined
}

export type DeviceSettingsRoutes = {
  DeviceSettings: { deviceId: number; deviceModel: string }
  ThermostatSettings: { deviceId: number; deviceModel: string }
  EmergencyHeat: { deviceId: number }
}

export type DeviceReportRoutes = {
  ReportDeviceIssue: { deviceId: number }
  ReportDeviceIssueSubmitted: { deviceId: number }
}

/** Behind "MyAccess". */
export type MyAccessRoutes = {
  /** Missing parameters are taken from "MyAccess". */
  Code: Partial<ModalRoutes['MyAccess']> | undefined
  EditAccess: { accessItem: AccessItem }
  PickACodeInstructions: { accessItem: AccessItem; requiredDigits?: number }
  EnterNewCode: { accessItem: AccessItem; digits: number }
  NewCode: { accessItem: AccessItem }
  /** `code` is absent when the reply with the code got lost. */
  WaitingForCodeToGenerate: { accessItem: AccessItem; digits: number; code?: string }
  WaitingForCodeToReplace: { accessItem: AccessItem; code: string }
}

export type GuestAccessRoutes = {
  NewGuestCode: undefined
  NewAccess: { activationType: GuestActivationType; contact?: ImportedContact }
}

/** What kind of access the contact will get. */
type ContactsParams = { activationType: GuestActivationType }

/** Behind "ContactsModal", whose parameters both screens have, too. */
export type ContactsRoutes = {
  Contacts: Partial<ContactsParams> | undefined
  ImportContacts: Partial<ContactsParams> | undefined
}

export type ReservationRoutes = {
  AmenityDetail: { amenityId: string }
  ReservationDetail: { reservationId: string }
  ReservationCreate: { amenityId: string }
  ReservationReview: { reservation: ReservationDraft }
  ReservationUpdate: { amenityId: string; reservationId: string }
}

/** The account. */
export type MoreRoutes = {
  More: undefined
  Marketplace: undefined
  /** The partner's entry in the marketplace. */
  Benefits: MarketplaceIntegration
  Settings: { scrollTo?: 'Notifications' | 'Appearance' } | undefined
  Profile: undefined
  ChangePassword: undefined
  TfaNavigator: Inside<TfaRoutes> | undefined
  Notifications: undefined
  AppInfo: undefined
  SignInPreferences: undefined
  DebugMenu: undefined
  KeychainPlayground: undefined
  UiPlayground: undefined
  IdPlayground: undefined
  PushNotificationsPlayground: undefined
  MarkdownPlayground: undefined
  ActivityFeedIconPlayground: undefined
  SecurityPlayground: undefined
  QueryCachePlayground: undefined
  AppAppearance: undefined
  WidgetAppearance: undefined
  CommunityWifiAcceptance: undefined
  CommunityWifiSettings: undefined
  About: undefined
} & TourRoutes

/** The second factor of the sign-in. */
export type TfaRoutes = {
  Tfa: undefined
  TfaRecoveryCodes: undefined
}

/** Leaving the set-up leads to the home tab (`onboarding`), back to the screen before (`isModal`) or otherwise to the hub. */
export type NetworkSetupParams = { onboarding?: boolean; isModal?: boolean }
type WifiScan = { hubId: number; scanId: number | string }

export type NetworkRoutes = {
  NetworkSetup: NetworkSetupParams | undefined
  WifiScanning: NetworkSetupParams & WifiScan
  WifiSelect: NetworkSetupParams & WifiScan
  WifiPassword: WifiScan & { ssid: string }
  /** Without a `connectionId` the hub was told to join, but the reply got lost. */
  WifiConnecting: WifiScan & { ssid: string; connectionId?: number | string }
  Ethernet: NetworkSetupParams | undefined
  NetworkSuccess: (NetworkSetupParams & { ssid?: string }) | undefined
}

/** `unitId` and `workOrderId` come from a link, if it has them. */
type LeakParams = { unitId?: number; workOrderId?: number | string; notificationId?: number }

export type LeakAlertRoutes = {
  /** The notification that told of the leak: from the inbox, or as it was pushed. */
  LeakAlert: ResidentNotification | NotificationPayload | undefined
  ConfirmLeak: LeakParams
  ConfirmLeakConfirmation: undefined
  FalseLeakAlert: LeakParams
  FalseLeakAlertConfirmation: undefined
}

/** Where the tour of the app was opened: at the first start, from the home's new look, or from the account's menu. */
export type AppTourSource = 'onboarding' | 'newLook' | 'about'

/** The screens of the tour, which `MoreRoutes` has, too. */
export type TourRoutes = { OverviewTour: { source: AppTourSource } } & TourDetailRoutes

export type TourDetailRoutes = {
  DashboardTour: undefined
  SmartHomeTour: undefined
  AccessTour: undefined
  CommunityTour: undefined
  PrivacyTour: undefined
  HelpTour: undefined
}

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- The toolkit finds the app's routes by this name.
    interface RootParamList extends RouteParams {}
  }
}
