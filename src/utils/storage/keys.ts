// Not by its entry, which imports this folder.
import { getApiBaseUrl } from '../http/addresses'

/** Every entry of the key-value store. Residents' phones hold values under these names: they never change. */
export const asyncStorageKeys = {
  appReviewPromptState: 'appReviewPromptState',
  biometric: 'biometric',
  biometricPromptCount: 'biometricPromptCount',
  hubReboot: 'hubReboot',
  onboarded: 'onboarded',
  unitId: 'unitId',
  hubId: 'hubId',
  sabbathMode: 'sabbathMode',
  staySignedIn: 'staySignedIn',
  timeSentToBackground: 'timeSentToBackground',
  wifiOnboarded: 'wifiOnboarded',
  darkMode: 'darkMode',
  bulkWifiAccepted: 'bulkWifiAccepted',
  userAcceptedTos: 'userAcceptedTos',
  awayMode: 'awayMode',
  unstableHubBanner: 'unstableHubBanner',
  serviceRequest: 'serviceRequest',
  dashboardTooltipTour: 'dashboardTooltipTour',
  debugMenuEnabled: 'debugMenuEnabled',
  /** The beginning of a name: "-" and the unit's id follow. */
  userPreferences: 'userPreferences',
  grantedContacts: 'grantedContacts',
  contactsCalloutDismissed: 'contactsCalloutDismissed',
  contacts: 'contacts',
  contactsImportedBy: 'contactsImportedBy',
  debugFeatureFlags: 'debugFeatureFlags',
  tourDismissed: 'tourDismissed',
  tourItemsViewed: 'tourItemsViewed',
  QUERY_OFFLINE_CACHE: 'QUERY_OFFLINE_CACHE',
  serverStatusBanner: 'serverStatusBanner',
  widgetVariant: 'widgetVariant',
  widgetVariantFeatureHighlights: 'widgetVariantFeatureHighlights',
  threeElevenFeatureHighlight: 'threeElevenFeatureHighlight',
  viewedPackages: 'viewedPackages',
  usedInvitations: 'usedInvitations',
  wrenletTemperatureScaleEnabled: 'wrenletTemperatureScaleEnabled',
  debugSpanish: 'debugSpanish',
  /** The language for which the app was last restarted; removed once the app is in that language. */
  restartedForLanguage: 'restartedForLanguage',
  devModeAppleWallet: 'devModeAppleWallet',
  appleWalletPassUrl: 'appleWalletPassUrl',
  hubRebootScheduled: 'hubRebootScheduled',
  activeAndroidWidgets: 'activeAndroidWidgets',
  powerCycleBannerSeen: 'powerCycleBannerSeen',
  tfaEnabled: 'tfaEnabled',
  tfaRecoveryCodesDue: 'tfaRecoveryCodesDue',
  hideTfaDialog: 'hideTfaDialog',
  devOfflineMode: 'devOfflineMode',
  /** When the credentials expire whose refresh was sent and not answered yet. */
  unansweredRefresh: 'unansweredRefresh',
  /** The id of the resident who was signed in last. */
  lastResident: 'lastResident',
  /** The ids of the push messages that were opened last. */
  openedMessages: 'openedMessages',
  /** When the app restarted itself, and what was waiting for the resident then. */
  restarted: 'restarted',
} as const

/**
 * Every entry of the secure store: the platform's tokens, the sign-in that biometrics open, and the key to the stored
 * copy of the server's data.
 */
export const keychainKeys = { api: 'credentials', login: getApiBaseUrl, snapshot: 'queryCacheKey' }

/** Query keys of what the phone itself stores; invalidating `all` reads all of it again. */
export const storeQueryKeys = {
  all: ['store'] as const,
  detail: <Name extends string>(name: Name) => ['store', name] as const,
}

/** The names of what is stored, in the key-value store and in the cache. */
export const getKeysOf = (name: keyof typeof asyncStorageKeys) => ({
  queryKey: storeQueryKeys.detail(name),
  asyncStorageKey: asyncStorageKeys[name],
})
