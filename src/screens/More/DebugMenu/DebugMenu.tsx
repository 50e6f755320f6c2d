/*
 * Builds the debug menu as a scrolling list of independent sections, each a component with its own
 * hooks and rows. A press runs a small action: it opens a playground, changes stored state, sends
 * a test report, or shows or copies what the app holds. `DebugMenuItem` follows the promise an
 * action returns, so most handlers return theirs and leave failures to the row. The sections share
 * no state directly, and meet only in the app's stores, such as the onboarding flag that two of
 * them set. Two sections and the keychain entry also own a drawer, opened through `useModalState`.
 */
import { CELSIUS, FAHRENHEIT } from '@habitra/formatters'
import { useModalState } from '@habitra/hooks'
import {
  Alphabet,
  AppleIcon,
  AwayMode,
  Bolt,
  Building,
  BulbOff,
  BulbOn,
  CheckCircle,
  CloudDownload,
  Copy,
  Crosshair,
  Flag,
  Flame,
  GenericFile,
  Key,
  Leasing,
  List,
  LiveChat,
  LivingRoom,
  Messages,
  NewFeature,
  Offline,
  Person,
  QrCodeScan,
  Shield,
  ShieldSecure,
  SmartHome,
  Thermometer,
  Timer,
  TimerDisabled,
  TrashX,
  WaterDrop,
  WifiHigh,
  WireConnected,
  WireDisconnected,
  type IconComponent,
} from '@habitra/icons'
import { Spacer, useTheme } from '@habitra/native-ui'
import { getPhoneSystem } from '@habitra/utils'
import { useNavigation } from '@react-navigation/native'
import { useAtomValue } from 'jotai'
import { ScrollView } from 'react-native'
import { socketConnectedAtom } from '../../../app/store/atoms/socket'
import { analytics } from '../../../bridges/analytics'
import { crashReporting } from '../../../bridges/crashReporting'
import { remoteConfig } from '../../../bridges/remoteConfig'
import { review } from '../../../bridges/review'
import type { MoreRoutes, StackNavigation } from '../../../components/navigation'
import { SafeSpace } from '../../../components/SafeSpace'
import { useSetDismissedBanner } from '../../../components/StatusBanners'
import { useAwayMode, useClearAwayModeMap, useSetAwayMode } from '../../../hooks/awayMode'
import { useDeleteCommunityWifiStorage } from '../../../hooks/communityWifi'
import { useGetLocalizationDebugFlag, useSetLocalizationDebugFlag } from '../../../hooks/language'
import { useProfileQuery } from '../../../hooks/profile'
import { useSetDevModeForcedTemperatureScale, useTemperatureScale } from '../../../hooks/temperatureScale'
import { useUnitQuery } from '../../../hooks/units'
import { useClipboard } from '../../../hooks/useClipboard'
import { useClearUserPreferences } from '../../../hooks/userPreferences'
import { useDevModeAppleWallet, useSetDevModeAppleWallet } from '../../../hooks/walletPass'
import { logFailureEvent } from '../../../utils/analytics'
import { defaultAwayMode } from '../../../utils/awayMode'
import { useMessageBanner } from '../../../utils/banners'
import { useDevOfflineAtom } from '../../../utils/connectivity'
import { getUnitDevices } from '../../../utils/devices'
import { restart } from '../../../utils/restart'
import { requestInAppReview, useAppReviewPromptStateStorage } from '../../../utils/review'
import { onDestroy } from '../../../utils/socket'
import { useSetOnboarded, useSetTourDismissed } from '../../../utils/storage'
import { useUnitId } from '../../../utils/units'
import { useClearTourItemsViewed } from '../../AppTour'
import { alert } from './alert'
import { CorruptKeychainDataDrawer } from './CorruptKeychainDataDrawer'
import { DebugHeader } from './DebugHeader'
import { DebugMenuItem } from './DebugMenuItem'
import { DeleteAsyncStorageItemsDrawer } from './DeleteAsyncStorageItemsDrawer'
import { getSocketRecord } from './getSocketRecord'
import { hardReset } from './hardReset'
import { localeStrings } from './strings'
import { ToggleFeatureFlagsDrawer } from './ToggleFeatureFlagsDrawer'
import { expireAccessToken, invalidateAccessToken, invalidateRefreshToken, revokeSession } from './tokenTools'
import { toSafeJson } from './toSafeJson'

/** For developers on a real phone: what the app holds, and ways to bring it into a state that is hard to reach. */
export function DebugMenu() {
  // Reads nothing but the theme, so a change of socket, flags or storage renders only the section
  // that uses it. The keychain entry is mounted on Android alone.
  const { colors } = useTheme()
  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }}>
      <QuickNavigate />
      <Playgrounds />
      <AsyncStorage />
      <AppleWallet />
      <AppTour />
      <Sentry />
      <TemperatureScale />
      <Analytics />
      <RemoteConfig />
      <InAppReview />
      <ClearData />
      <Network />
      <PushNotification />
      <KeychainDebug />
      <Spacer height={64} />
      {getPhoneSystem() === 'android' && <CorruptKeychain />}
      <SafeSpace.Bottom />
    </ScrollView>
  )
}

function QuickNavigate() {
  // Typed by the app's default routes, as these targets are not taken from `MoreRoutes`.
  // `PlaygroundItem` narrows its own `navigate` to that stack.
  const { navigate } = useNavigation()
  return (
    <>
      <DebugHeader>Quick Navigate</DebugHeader>
      <DebugMenuItem role="link" label="Terms of Service" Icon={Leasing} onPress={() => navigate('TermsOfService')} />
      <DebugMenuItem role="link" label="Leak Alert" Icon={WaterDrop} onPress={() => navigate('LeakAlertNavigator')} />
    </>
  )
}

/**
 * Keeps the route names that end in "Playground", so 'QueryCachePlayground' is accepted, while a
 * misspelt name or another screen of the stack fails to compile. A new playground has to be added
 * to `MoreRoutes` first.
 */
type Playground = Extract<keyof MoreRoutes, `${string}Playground`>

/**
 * `Icon` may be left out, as the push notification row does; the row then has nothing at its right
 * edge.
 */
function PlaygroundItem({ to, label, Icon }: { to: Playground; label: string; Icon?: IconComponent }) {
  const { navigate } = useNavigation<StackNavigation<MoreRoutes>>()
  return <DebugMenuItem role="link" label={label} Icon={Icon} onPress={() => navigate(to)} />
}

const Playgrounds = () => (
  <>
    <DebugHeader>Playgrounds</DebugHeader>
    <PlaygroundItem to="KeychainPlayground" label="Keychain Playground" Icon={Key} />
    <PlaygroundItem to="UiPlayground" label="UI Component Playground" Icon={WireConnected} />
    <PlaygroundItem to="IdPlayground" label="ID Playground" Icon={Person} />
    <PlaygroundItem to="MarkdownPlayground" label="Markdown Playground" Icon={Alphabet} />
    <PlaygroundItem to="ActivityFeedIconPlayground" label="Activity Feed Icons" Icon={Alphabet} />
    <PlaygroundItem to="SecurityPlayground" label="Security Alert" Icon={Shield} />
  </>
)

function AsyncStorage() {
  // Decides both the label and the action of the first row: configured, it clears the away mode;
  // otherwise it stores the default one.
  const { configured } = useAwayMode()
  // `mutateAsync` and not `mutate`, here and in the other sections: `mutate` returns nothing, so
  // the row could neither stay busy until the write has ended nor report its failure.
  const { mutateAsync: setAwayMode } = useSetAwayMode()
  const { mutateAsync: clearAwayMode } = useClearAwayModeMap()
  const deleteWifi = useDeleteCommunityWifiStorage()
  const { mutateAsync: setDismissed } = useSetDismissedBanner()
  const { mutateAsync: setOnboarded } = useSetOnboarded()
  const { mutateAsync: clearPreferences } = useClearUserPreferences()
  // Undefined until it has been read, which the toggle below treats like false: a press then
  // stores true.
  const { data: isSpanish } = useGetLocalizationDebugFlag()
  const { mutateAsync: setSpanish } = useSetLocalizationDebugFlag()
  return (
    <>
      <DebugHeader>Async Storage Playground</DebugHeader>
      <DebugMenuItem
        label={configured ? 'Delete Away Mode' : 'Configure Away Mode'}
        Icon={AwayMode}
        onPress={() => (configured ? clearAwayMode() : setAwayMode(defaultAwayMode))}
      />
      <DebugMenuItem label="Delete Managed Wifi Storage" Icon={WifiHigh} onPress={deleteWifi} />
      <DebugMenuItem label="Reset Server Status Banner Storage" Icon={CheckCircle} onPress={() => setDismissed([])} />
      <DebugMenuItem label="Delete Onboarding Storage" Icon={LivingRoom} onPress={() => setOnboarded(false)} />
      <DebugMenuItem label="Delete Local User Preferences" Icon={SmartHome} onPress={() => clearPreferences()} />
      <DebugMenuItem label={localeStrings.activate} Icon={LiveChat} onPress={() => setSpanish(!isSpanish)} />
    </>
  )
}

function AppleWallet() {
  // Until the stored flag has been read it counts as off, so the row offers to force the buttons.
  const { data: isForced = false } = useDevModeAppleWallet()
  const { mutateAsync: force } = useSetDevModeAppleWallet()
  return (
    <>
      <DebugHeader>Apple Wallet</DebugHeader>
      <DebugMenuItem
        label={isForced ? 'Turn off force show' : 'Force show wallet buttons'}
        Icon={AppleIcon}
        onPress={() => force(!isForced)}
      />
    </>
  )
}

function AppTour() {
  const { mutateAsync: clearViewed } = useClearTourItemsViewed()
  const { mutateAsync: setOnboarded } = useSetOnboarded()
  const { mutateAsync: setTourDismissed } = useSetTourDismissed()
  // Each write is awaited before the restart, since the app begins again from what has been
  // stored. Should one fail, the later steps are skipped, the app doesn't restart, and the row
  // shows the error.
  const becomeNew = async () => {
    await clearViewed()
    await setOnboarded(false)
    await restart()
  }
  // Differs from a new user in that the onboarding flag is left as it is. Only the viewed items
  // and the dismissal of the tour are reset, and the app goes on running.
  const becomeUpgrading = async () => {
    await clearViewed()
    await setTourDismissed(false)
  }
  return (
    <>
      <DebugHeader>App Tour</DebugHeader>
      <DebugMenuItem label="Pretend I'm a new user" Icon={NewFeature} onPress={becomeNew} />
      <DebugMenuItem label="Pretend I'm an upgrading user" Icon={NewFeature} onPress={becomeUpgrading} />
    </>
  )
}

/**
 * The two reports with details build their text on the press, so the time in it tells one press
 * from the next. The message of each error is fixed.
 */
const Sentry = () => (
  <>
    <DebugHeader>Sentry</DebugHeader>
    <DebugMenuItem label="Sentry: Trigger Native Crash" Icon={Crosshair} onPress={crashReporting.crash} />
    <DebugMenuItem label="Sentry: Throw Uncaught Error" Icon={Crosshair} onPress={throwUncaught} />
    <DebugMenuItem
      label="Sentry: Capture Exception"
      Icon={Crosshair}
      onPress={() => crashReporting.captureException(new Error('Capture exception on debug menu pressed'))}
    />
    <DebugMenuItem
      label="Sentry: Capture Exception with extras"
      Icon={Crosshair}
      onPress={() =>
        crashReporting.captureException(new Error('This is a captured exception being reported to Sentry!'), {
          Details: `Here is some custom information about the error ${String(new Date())}`,
        })
      }
    />
    <DebugMenuItem
      label="Sentry: Capture message"
      Icon={Crosshair}
      onPress={() =>
        crashReporting.captureMessage('Capture message on debug menu pressed', {
          Details: `Here is some custom information about the message ${String(new Date())}`,
        })
      }
    />
  </>
)

/**
 * Must stay a plain function. If it were async, the error would become a rejected promise, which
 * `DebugMenuItem` catches, and it would no longer be uncaught.
 */
function throwUncaught() {
  throw new Error('This is an uncaught error being reported to Sentry!')
}

function TemperatureScale() {
  const scale = useTemperatureScale()
  const { mutateAsync: force } = useSetDevModeForcedTemperatureScale()
  // The row offers the scale that is not in use: with Fahrenheit active it reads "Use Celsius
  // Temperatures" and forces `CELSIUS`. `as const` makes each pair a tuple; as plain arrays,
  // `name` and `other` would both have the union type of label and scale.
  const [name, other] = scale === FAHRENHEIT ? (['Celsius', CELSIUS] as const) : (['Fahrenheit', FAHRENHEIT] as const)
  return (
    <>
      <DebugHeader>Temperature Scale</DebugHeader>
      <DebugMenuItem label={`Use ${name} Temperatures`} Icon={Thermometer} onPress={() => force(other)} />
    </>
  )
}

function Analytics() {
  const { data: profile } = useProfileQuery()
  const { data: unit } = useUnitQuery()
  // Can be pressed before the profile or the unit has loaded. The ids then go out as empty
  // strings, where `String(undefined)` would send the word "undefined". A loaded profile with id 7
  // sends '7'.
  const log = () =>
    logFailureEvent({
      name: 'wavelynx_error',
      description: 'Received error from WaveLynx',
      uiElement: 'Access Pass - Wavelynx',
      errorMessage: 'Test event from debug menu',
      userId: String(profile?.id ?? ''),
      propertyId: String(unit?.data.group_id ?? ''),
    })
  return (
    <>
      <DebugHeader>Analytics</DebugHeader>
      <DebugMenuItem label="Log Event: wavelynx_error" Icon={GenericFile} onPress={log} />
    </>
  )
}

function RemoteConfig() {
  const flags = useModalState()
  const showMessage = useMessageBanner()
  const { setString } = useClipboard()
  // Handles its own failure to give a more exact text. The row therefore sees a promise that
  // succeeds and shows no second banner, but still stays busy until the fetch has ended.
  const fetchAfresh = async () => {
    try {
      // The values are also read and described within the `try`, so a failure there shows the same
      // error banner as a failed fetch.
      showMessage({ color: 'info', ...describeFetched(await remoteConfig.fetchAfresh()) })
    } catch (error) {
      console.error(String(error))
      showMessage({ color: 'error', text: 'Error fetching remote config values' })
    }
  }
  // Has no `catch`, unlike `fetchAfresh`: a failure goes to the row, which reports it. The id is
  // copied only when the banner's button is pressed.
  const showInstallationId = async () => {
    const id = await analytics.getInstallationId()
    showMessage({ color: 'success', text: id, action: { label: 'Copy', onPress: () => setString(id) } })
  }
  return (
    <>
      <DebugHeader>Remote Config</DebugHeader>
      <DebugMenuItem label="Fetch without caching" Icon={CloudDownload} onPress={fetchAfresh} />
      <DebugMenuItem label="View/Override Feature Flags" Icon={Flag} onPress={flags.onOpen} />
      <DebugMenuItem label="Get Firebase Installation ID" Icon={Messages} onPress={showInstallationId} />
      <ToggleFeatureFlagsDrawer visible={flags.visible} onClose={flags.onClose} />
    </>
  )
}

/**
 * Lists all values, not just those that have changed. With a single value `limit` of '5' and
 * nothing new, the text is "Remote config values were already activated: limit => 5", beside the
 * bulb that is off.
 */
function describeFetched(hasChanged: boolean) {
  const values = Object.entries(remoteConfig.getAll()).map(([key, value]) => `${key} => ${value.asString()}`)
  const outcome = hasChanged ? 'Remote config updated' : 'Remote config values were already activated'
  return { icon: hasChanged ? BulbOn : BulbOff, text: `${outcome}: ${values.join(', ')}` }
}

function InAppReview() {
  // Only the stored state is needed, not its setter. While there is none the second row is
  // disabled, so the alert has something to print.
  const [state] = useAppReviewPromptStateStorage()
  return (
    <>
      <DebugHeader>In-app Review</DebugHeader>
      <DebugMenuItem label="Request In-App Review Now" Icon={CheckCircle} onPress={askForReview} />
      <DebugMenuItem
        label="Debug In-App Review State"
        disabled={!state}
        onPress={() => alert('In-App Review State', JSON.stringify(state, null, 2))}
      />
    </>
  )
}

/**
 * Throws where the dialog is missing, so that the press isn't met with silence. As the function is
 * async, this is a rejected promise, which the row turns into a banner.
 */
async function askForReview() {
  if (!(await review.isAvailable())) throw new Error('This phone has no dialog for reviews')
  await requestInAppReview()
}

function ClearData() {
  // Belongs to the drawer alone, which stays mounted while hidden. The keys ticked in it thus
  // outlast a closing, until the section itself unmounts.
  const items = useModalState()
  return (
    <>
      <DebugHeader>Clear Data</DebugHeader>
      <DebugMenuItem label="Delete Async Storage Items" Icon={TrashX} onPress={items.onOpen} />
      <DebugMenuItem label="Clear all data" Icon={Flame} onPress={hardReset} />
      <DeleteAsyncStorageItemsDrawer visible={items.visible} onClose={items.onClose} />
    </>
  )
}

function Network() {
  // The status row follows this atom as it changes. It has no `onPress`, so pressing it does
  // nothing.
  const isConnected = useAtomValue(socketConnectedAtom)
  const unitId = useUnitId()
  const [isForcedOffline, forceOffline] = useDevOfflineAtom()
  const { setString } = useClipboard()
  // Without a record it returns undefined and leaves the clipboard as it was. Otherwise the result
  // of `setString` is returned, so that the row can follow it if it is a promise.
  const copySocket = () => {
    const record = getSocketRecord()
    if (record) return setString(toSafeJson(record))
  }
  return (
    <>
      <DebugHeader>Network</DebugHeader>
      <DebugMenuItem
        label={`Socket Status: ${isConnected ? 'Connected' : 'Not Connected'}`}
        Icon={isConnected ? Bolt : Offline}
      />
      <DebugMenuItem label="Recycle Socket" Icon={WireDisconnected} onPress={onDestroy} />
      <DebugMenuItem label="Copy Socket" Icon={Copy} onPress={copySocket} />
      <DebugMenuItem
        label="Get Unit Devices"
        Icon={Building}
        onPress={async () => setString(toSafeJson(await getUnitDevices(unitId)))}
      />
      <PlaygroundItem to="QueryCachePlayground" label="Query Cache" Icon={List} />
      <DebugMenuItem
        label={isForcedOffline ? 'Disable forced offline mode' : 'Force offline mode for 10 min'}
        Icon={WireDisconnected}
        onPress={() => forceOffline(!isForcedOffline)}
      />
    </>
  )
}

/**
 * Leads to a playground as well, but stands under its own heading, apart from the list in
 * `Playgrounds`.
 */
const PushNotification = () => (
  <>
    <DebugHeader>Push Notification</DebugHeader>
    <PlaygroundItem to="PushNotificationsPlayground" label="View captured push notifications" />
  </>
)

/**
 * The functions are passed as they are, which works because `DebugMenuItem` calls `onPress`
 * without the press event. A wrapper that dropped their promise would hide a failure from the row.
 */
const KeychainDebug = () => (
  <>
    <DebugHeader>Keychain Debug</DebugHeader>
    <DebugMenuItem label="Mark my access token expired" Icon={Timer} onPress={expireAccessToken} />
    <DebugMenuItem label="Invalidate my access token" Icon={Timer} onPress={invalidateAccessToken} />
    <DebugMenuItem label="Invalidate my refresh token" Icon={TimerDisabled} onPress={invalidateRefreshToken} />
    <DebugMenuItem label="Revoke my auth session remotely" Icon={ShieldSecure} onPress={revokeSession} />
  </>
)

/**
 * A component of its own, so that the drawer and its hooks exist only where `DebugMenu` mounts it.
 * It brings no heading, and the spacer above sets it apart from the other keychain rows.
 */
function CorruptKeychain() {
  const drawer = useModalState()
  return (
    <>
      <DebugMenuItem label="Corrupt my Keychain data" Icon={QrCodeScan} onPress={drawer.onOpen} />
      <CorruptKeychainDataDrawer visible={drawer.visible} onClose={drawer.onClose} />
    </>
  )
}
