import { Spacer } from '@habitra/native-ui'
import { getPhoneSystem } from '@habitra/utils'
import type { ComponentType, ReactElement } from 'react'
import { KeptUnit } from '../components/KeptUnit'
import { lazyScreen } from '../components/LateScreen'
import { layOutModal, modalTitles, type ModalRoutes, type OfUnit, type StackOptions } from '../components/navigation'
import { NavigationHeader } from '../components/NavigationHeader'
import { common } from '../utils/strings'
import { RootStackNavigator } from './RootStackNavigator'

interface Modal extends StackOptions {
  /** For screens of one record: another record opens a screen of its own. */
  getId?: (options: { params?: object }) => string | undefined
  /**
   * When the app switches to another unit, the screen stays open in its own unit: for screens whose edits would be lost, and
   * for an alarm. Screens without this flag close, even while they wait for a hub: the app hears only the current unit's hub.
   */
  keepsUnit?: boolean
  /** When the app switches to another unit, the screen stays open and then works with that unit. */
  isOfResident?: boolean
  component: ComponentType
}

/** A tapped notification can lead to another record than the one that is open. */
const byId = ({ params }: { params?: { id?: unknown } }) => String(params?.id)

/**
 * For leak alerts and reservations, which notifications and links open: a second leak has its own work order, and a second
 * reservation may belong to another home. The screen that is open would find neither.
 */
const byParams = ({ params }: { params?: object }) => JSON.stringify(params)

/** A screen for each unit: help that is still open for the previous unit isn't reused for the current unit. */
const byUnit = ({ params }: { params?: OfUnit }) => String(params?.unit?.unitId)

/**
 * A screen that is opened again comes to the front. An iPhone can't move a modal that lies beneath another modal: there a second
 * screen opens.
 */
const once = getPhoneSystem() === 'ios' ? undefined : () => 'once'
const onceForUnit = once && byUnit

const inKeptUnit = ({ children }: { children: ReactElement }) =>
  layOutModal({ children: <KeptUnit>{children}</KeptUnit> })

/**
 * By default a phone stops drawing a screen below two other screens. A call there would end while the phone still shows the
 * call as connected. On Android a screen that waits for a new code or for the hub would miss the answer and report a failure.
 */
const alwaysDrawn: StackOptions = { freezeOnBlur: false }

interface ModalGroupOptions {
  sabbathMode: boolean
  unitId: number | undefined
}

/** Everything that opens above the tabs. */
export function modalNavigationGroup({ sabbathMode, unitId }: ModalGroupOptions) {
  return (
    <RootStackNavigator.Group
      screenLayout={layOutModal}
      screenOptions={{ ...alwaysDrawn, presentation: 'modal', headerShown: true, title: '' }}
    >
      {Object.entries(getModals(sabbathMode)).map(
        ([name, { component, getId, keepsUnit, isOfResident, ...options }]) => (
          <RootStackNavigator.Screen
            key={name}
            name={name as keyof ModalRoutes}
            component={component}
            getId={getId}
            navigationKey={keepsUnit || isOfResident ? undefined : String(unitId)}
            layout={keepsUnit ? inKeptUnit : undefined}
            options={options}
          />
        ),
      )}
    </RootStackNavigator.Group>
  )
}

/** A stack of its own, which draws its headers itself. */
const ownStack: StackOptions = { headerShown: false }

/** Fades in over the screen below, which shows through. */
const overlay: StackOptions = {
  presentation: 'transparentModal',
  headerShown: false,
  animation: 'fade',
  contentStyle: { backgroundColor: 'transparent' },
}

/** A card, but a modal when opened above a modal such as a camera's page: an iPhone would put a card beneath that modal. */
const card: StackOptions = { presentation: undefined }

/** Covers the whole screen, and no swipe closes it. */
const fullScreen: StackOptions = { ...card, headerShown: false, gestureEnabled: false }

/** Opens from the dashboard. */
const near = { isOneTapAway: true }

const AdditionalSettings = lazyScreen(() => import('../screens/More'), 'AdditionalSettings')
const AppTourStack = lazyScreen(() => import('../screens/AppTour'), 'AppTourStack')
const AutomationsStack = lazyScreen(() => import('../screens/AutomationEditor'), 'AutomationsStack')
const AwayModeSettings = lazyScreen(() => import('../screens/AwayModeSettings'), 'AwayModeSettings')
const AwayModeSettingsNotConfigured = lazyScreen(
  () => import('../screens/AwayModeSettings'),
  'AwayModeSettingsNotConfigured',
)
const BroadcastMessage = lazyScreen(() => import('../screens/BroadcastMessage'), 'BroadcastMessage')
const ChangeUnit = lazyScreen(() => import('../screens/ChangeUnit'), 'default')
const ContactsStack = lazyScreen(() => import('../screens/Contacts'), 'ContactsStack')
const CreateSceneStack = lazyScreen(() => import('../screens/SceneEditor'), 'CreateSceneStack')
const CreateScheduleOptions = lazyScreen(() => import('../screens/ScheduleList'), 'CreateScheduleOptions')
const DeviceActivityFeed = lazyScreen(() => import('../screens/ActivityFeed'), 'DeviceActivityFeed')
const DeviceName = lazyScreen(() => import('../screens/DeviceName'), 'default')
const EditAppointmentPreference = lazyScreen(
  () => import('../screens/ServiceRequests/screens'),
  'EditAppointmentPreference',
)
const DeviceReportsStack = lazyScreen(() => import('../screens/DeviceReports'), 'DeviceReportsStack')
const DeviceSettingStack = lazyScreen(() => import('../screens/DeviceSettings'), 'DeviceSettingStack')
const GuestAccessStack = lazyScreen(() => import('../screens/Access'), 'GuestAccessStack')
const ImageDisplay = lazyScreen(() => import('../screens/ImageDisplay/ImageDisplay'), 'ImageDisplay')
const Inbox = lazyScreen(() => import('../screens/Inbox'), 'Inbox', near)
const IntercomCall = lazyScreen(() => import('../screens/IntercomCall'), 'IntercomCall')
const LeakAlertStack = lazyScreen(() => import('../screens/LeakAlert'), 'LeakAlertStack')
const LiveViewScreen = lazyScreen(() => import('../screens/Cameras/LiveViewScreen'), 'LiveViewScreen')
const ManageDashboard = lazyScreen(() => import('../screens/DashboardEditors'), 'ManageDashboard', near)
const ManageScenes = lazyScreen(() => import('../screens/DashboardEditors'), 'ManageScenes')
const ExecuteScene = lazyScreen(() => import('../screens/ExecuteScene/ExecuteScene'), 'ExecuteScene', near)
const FeatureHighlightScreen = lazyScreen(
  () => import('../screens/FeatureHighlight/FeatureHighlightScreen'),
  'FeatureHighlightScreen',
)
const HVACMonthlyUsage = lazyScreen(() => import('../screens/More'), 'HVACMonthlyUsage')
const MoreStack = lazyScreen(() => import('../screens/More'), 'MoreStack', near)
const MyAccessStack = lazyScreen(() => import('../screens/Access'), 'MyAccessStack')
const NewBuildingCode = lazyScreen(() => import('../screens/Access'), 'NewBuildingCode')
const NewServiceRequest = lazyScreen(() => import('../screens/ServiceRequests/screens'), 'NewServiceRequest')
const NewServiceRequestUrgentConfirmation = lazyScreen(
  () => import('../screens/ServiceRequests/screens'),
  'NewServiceRequestUrgentConfirmation',
)
const NetworkStack = lazyScreen(() => import('../screens/NetworkSetup'), 'NetworkStack')
const PackageDetails = lazyScreen(() => import('../screens/Packages'), 'PackageDetails')
const PackageHistory = lazyScreen(() => import('../screens/Packages'), 'PackageHistory')
const ReservationsHistoryList = lazyScreen(() => import('../screens/Amenities'), 'ReservationsHistoryList')
const ReservationsStack = lazyScreen(() => import('../screens/Amenities'), 'ReservationsStack')
const RateServiceRequest = lazyScreen(() => import('../screens/ServiceRequests/screens'), 'RateServiceRequest')
const RingDeviceActivityFeed = lazyScreen(() => import('../screens/Cameras'), 'RingDeviceActivityFeed')
const RingRecordingScreen = lazyScreen(() => import('../screens/Cameras/RingRecordingScreen'), 'RingRecordingScreen')
const SabbathMode = lazyScreen(() => import('../screens/SabbathMode'), 'default')
const ScheduleList = lazyScreen(() => import('../screens/ScheduleList'), 'ScheduleList')
const ServiceRequestDetail = lazyScreen(() => import('../screens/ServiceRequests/screens'), 'ServiceRequestDetail')
const HelpStack = lazyScreen(() => import('../screens/Support'), 'HelpStack')
const SecurityAlert = lazyScreen(() => import('../screens/HomeSecurity/screens'), 'SecurityAlert')
const SecuritySettings = lazyScreen(() => import('../screens/HomeSecurity/screens'), 'SecuritySettings')
const TermsOfService = lazyScreen(() => import('../screens/TermsOfService/TermsOfService'), 'TermsOfService')

function getModals(sabbathMode: boolean): Record<keyof ModalRoutes, Modal> {
  const titles = modalTitles.localeStrings
  return {
    SupportModal: { ...ownStack, keepsUnit: true, getId: byUnit, component: HelpStack },
    SabbathMode: {
      title: common.localeStrings.sabbath_mode,
      gestureEnabled: !sabbathMode,
      headerBackVisible: !sabbathMode,
      component: SabbathMode,
    },
    NewBuildingCode: { title: titles.delivery, component: NewBuildingCode },
    CreateScene: { ...ownStack, gestureEnabled: false, keepsUnit: true, component: CreateSceneStack },
    AdditionalSettings: {
      title: common.localeStrings.additional_settings,
      gestureEnabled: !sabbathMode,
      component: AdditionalSettings,
    },
    HVACMonthlyUsage: { title: titles.hvac_monthly_usage, component: HVACMonthlyUsage },
    DeviceActivityFeed: { title: common.localeStrings.activity, getId: byId, component: DeviceActivityFeed },
    DeviceName: { title: titles.device_name, keepsUnit: true, component: DeviceName },
    DeviceSettingsNavigator: { ...ownStack, component: DeviceSettingStack },
    // A swipe down on one of the editor's steps would close the editor without asking about unsaved changes.
    AutomationsNavigator: { ...ownStack, gestureEnabled: false, keepsUnit: true, component: AutomationsStack },
    ChangeUnit: { ...overlay, component: ChangeUnit },
    MyAccess: { ...ownStack, keepsUnit: true, component: MyAccessStack },
    GuestAccess: { ...ownStack, keepsUnit: true, component: GuestAccessStack },
    // The resident may be talking to somebody at the camera when the app switches to another unit.
    LiveView: { ...fullScreen, getId: once, isOfResident: true, component: LiveViewScreen },
    RingDeviceActivityFeed: { title: common.localeStrings.activity, getId: byId, component: RingDeviceActivityFeed },
    RingRecording: { ...fullScreen, component: RingRecordingScreen },
    SecuritySettings: { title: common.localeStrings.home_security, component: SecuritySettings },
    SecurityAlert: {
      headerShown: getPhoneSystem() === 'ios',
      gestureEnabled: true,
      keepsUnit: true,
      getId: onceForUnit,
      component: SecurityAlert,
    },
    ScheduleList: { title: common.localeStrings.schedules, keepsUnit: true, component: ScheduleList },
    CreateScheduleOptions: { ...overlay, component: CreateScheduleOptions },
    // The call itself remembers the unit of its door. A call from another home's door replaces the current call.
    IntercomCall: { ...fullScreen, getId: once, isOfResident: true, component: IntercomCall },
    ExecuteScene: { ...overlay, component: ExecuteScene },
    TermsOfService: {
      presentation: 'transparentModal',
      animation: 'fade',
      title: titles.tos_update,
      // Only an answer closes the terms.
      headerLeft: () => <Spacer />,
      headerBackVisible: false,
      component: TermsOfService,
    },
    FeatureHighlight: { ...overlay, component: FeatureHighlightScreen },
    ServiceRequest: { keepsUnit: true, getId: byId, component: ServiceRequestDetail },
    EditAppointmentPreference: { keepsUnit: true, component: EditAppointmentPreference },
    ImageDisplay: { headerShown: false, component: ImageDisplay },
    RateServiceRequest: { keepsUnit: true, getId: byId, component: RateServiceRequest },
    NewServiceRequest: { keepsUnit: true, component: NewServiceRequest },
    NewServiceRequestUrgentConfirmation: { keepsUnit: true, component: NewServiceRequestUrgentConfirmation },
    BroadcastMessage: { getId: byId, component: BroadcastMessage },
    ReservationsHistoryList: { title: titles.reservation_history, component: ReservationsHistoryList },
    Reservations: { ...ownStack, keepsUnit: true, getId: byParams, component: ReservationsStack },
    PackageHistory: { ...card, component: PackageHistory },
    PackageDetails: { keepsUnit: true, getId: byId, component: PackageDetails },
    ContactsModal: { ...ownStack, component: ContactsStack },
    AppTour: { ...card, headerShown: false, component: AppTourStack },
    AwayModeSettings: {
      ...card,
      title: titles.away_mode_settings,
      keepsUnit: true,
      component: AwayModeSettings,
    },
    AwayModeSettingsNotConfigured: {
      ...card,
      title: titles.away_mode,
      component: AwayModeSettingsNotConfigured,
    },
    Inbox: {
      title: common.localeStrings.notifications,
      header: (props) => <NavigationHeader {...props} />,
      hideBigTitle: true,
      hideBanner: true,
      component: Inbox,
    },
    DeviceReportsNavigator: { ...ownStack, keepsUnit: true, component: DeviceReportsStack },
    MoreNavigator: { ...ownStack, isOfResident: true, component: MoreStack },
    NetworkNavigator: { ...ownStack, component: NetworkStack },
    ManageScenes: { title: common.localeStrings.manage_scenes, keepsUnit: true, component: ManageScenes },
    ManageDashboard: {
      title: common.localeStrings.manage_dashboard_label,
      keepsUnit: true,
      component: ManageDashboard,
    },
    LeakAlertNavigator: { ...ownStack, keepsUnit: true, getId: byParams, component: LeakAlertStack },
  }
}
