/** Every route by which screens navigate, with what it is opened with. */
export type RouteParams = RootRoutes & ModalRoutes & TabRoutes & HomeRoutes & TourRoutes

export type RouteName = keyof RouteParams

/** Opens a screen inside a route that holds others; its parameters can name one further inside. */
interface Inside {
  screen: RouteName
  params?: object
}

/** For screens that are still to come; each gets its own record when it is built. */
type Open = object | undefined

/** The root stack shows one of these at a time, "Root" together with "Login". */
type RootRoutes = {
  UpdateRequired: undefined
  Registration: { inviteToken: string }
  Root: undefined
  Login: undefined
  UnitSelect: undefined
  PersonaLoadingScreen: undefined
  TabNavigator: Inside | undefined
  OnboardingAppTour: { source: 'onboarding' }
}

/** What opens above the tabs. */
export type ModalRoutes = {
  SupportModal: Open
  SabbathMode: Open
  NewBuildingCode: Open
  CreateScene: Open
  AdditionalSettings: Open
  HVACMonthlyUsage: Open
  DeviceActivityFeed: Open
  /** `title` is the name that the device has. */
  DeviceName: { id: number; title: string }
  DeviceSettingsNavigator: Open
  AutomationsNavigator: Open
  ChangeUnit: undefined
  MyAccess: Open
  GuestAccess: Open
  LiveView: Open
  RingDeviceActivityFeed: Open
  RingRecording: Open
  SecuritySettings: Open
  SecurityAlert: Open
  ScheduleList: Open
  CreateScheduleOptions: Open
  IntercomCall: Open
  ExecuteScene: Open
  TermsOfService: Open
  FeatureHighlight: Open
  ServiceRequest: Open
  EditAppointmentPreference: Open
  ImageDisplay: Open
  RateServiceRequest: Open
  NewServiceRequest: Open
  NewServiceRequestUrgentConfirmation: Open
  BroadcastMessage: Open
  ReservationsHistoryList: Open
  Reservations: Open
  PackageHistory: Open
  PackageDetails: Open
  ContactsModal: Open
  AppTour: { source: 'newLook' }
  AwayModeSettings: Open
  AwayModeSettingsNotConfigured: Open
  Inbox: Open
  DeviceReportsNavigator: Open
  MoreNavigator: Open
  NetworkNavigator: Open
  ManageScenes: Open
  ManageDashboard: Open
  LeakAlertNavigator: Open
}

export type TabRoutes = {
  HomeNavigator: Inside | undefined
  SmartHomeNavigator: Inside | undefined
  AccessNavigator: Inside | undefined
  CommunityNavigator: Inside | undefined
  ActivityNavigator: Inside | undefined
}

/** The stack of the first tab. "ScheduleList" is also one of the modal routes. */
export type HomeRoutes = {
  Dashboard: { frostedGlassEffect?: boolean } | undefined
  ScheduleList: Open
  ActivityFeedTabNavigator: Open
  ActivityFeedFilters: Open
}

/** Where the tour of the app was opened: at the first start, from the home's new look, or from the account's menu. */
export type AppTourSource = 'onboarding' | 'newLook' | 'about'

/** The tour; the stack behind the account button has its screens, too. */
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
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- The toolkit's own name for them.
    interface RootParamList extends RouteParams {}
  }
}
