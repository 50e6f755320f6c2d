import Constants from 'expo-constants'
import { Platform } from 'react-native'
import type { Surroundings } from '../../app.config'
import { buildNumber } from './release.json'

const { version, extra } = Constants.expoConfig ?? {}
const surroundings: Surroundings = extra?.surroundings ?? {}

const localPlatform = 'http://localhost:4300'
const platformUrl = surroundings.platformUrl ?? (Platform.OS === 'web' ? window.location.origin : localPlatform)

/** What differs between builds: `app.config.ts` reads it from the environment, the defaults stand here. */
export const settings = {
  appVersion: version ?? '',
  buildNumber,
  /** Tells apart web builds of the same version, since a new build can be published at any time. */
  webBuild: Platform.OS === 'web' ? document.querySelector('meta[name=build]')?.getAttribute('content') : undefined,

  /** Host and port, without scheme and path. */
  platformHost: platformUrl.replace(/^https?:\/\//, ''),
  statusPageUrl: surroundings.statusPageUrl ?? platformUrl,
  uploadApiUrl: surroundings.uploadApiUrl ?? platformUrl,
  uploadCdnUrl: surroundings.uploadCdnUrl ?? platformUrl,
  /** Where browsers answer the building's intercom. */
  videoRoomUrl: platformUrl,
  uploadPublicKey: surroundings.uploadPublicKey ?? 'habitra',

  /** The hosts of links that open the app, invitations among them: the main one and the alternate one. */
  linkHosts: surroundings.linkHosts ?? ['links.habitra.example', 'links-alternate.habitra.example'],
  /** The link service's own domain, below which it forms its links. */
  linkServiceDomain: surroundings.linkServiceDomain ?? 'links.habitra.example',

  /** Empty: crashes are not reported. */
  crashReportingAddress: surroundings.crashReportingAddress ?? '',

  /** The server that tells a phone its public address, for calls to cameras. Empty: only the platform's own servers do. */
  stunHost: surroundings.stunHost ?? '',

  supportPhoneNumber: surroundings.supportPhoneNumber ?? '+18005550100',
  supportEmail: surroundings.supportEmail ?? 'support@habitra.example',
  privacyPolicyUrl: surroundings.privacyPolicyUrl ?? 'https://www.habitra.example/privacy',
  /**
   * Ten digits agreed with the platform, which then makes wallet passes also for phones that it would otherwise refuse. Release
   * builds don't contain the code behind `__DEV__`.
   */
  walletDeveloperCode: __DEV__ ? process.env.EXPO_PUBLIC_WALLET_DEVELOPER_CODE : undefined,
  /** How residents can have a say in the app. */
  residentFeedbackUrl: surroundings.residentFeedbackUrl ?? 'https://www.habitra.example/resident-feedback/',
  termsOfServiceUrl: surroundings.termsOfServiceUrl ?? `${platformUrl}/terms`,
  /** An article on saving energy with schedules. */
  scheduleHelpUrl: surroundings.scheduleHelpUrl ?? 'https://www.habitra.example/help/schedules',
  /** A partner's sign-in address, which messages to the resident don't show. */
  hiddenPartnerUrl: surroundings.hiddenPartnerUrl ?? '',
  /** Into the partners' apps, or to pages that lead there. */
  partnerUrls: {
    alexa: surroundings.alexaSkillUrl ?? 'https://www.habitra.example/partners/alexa',
    googleHome: surroundings.googleHomeUrl ?? 'https://www.habitra.example/partners/google-home',
    greystar: surroundings.greystarUrl ?? 'https://www.habitra.example/partners/greystar',
    livly: surroundings.livlyUrl ?? 'https://www.habitra.example/partners/livly',
  },

  /** Apps that make the codes of the second factor, where each phone gets them. */
  authenticatorApps: {
    google: {
      ios: 'https://apps.apple.com/us/app/google-authenticator/id388497605',
      android: 'https://play.google.com/store/apps/details?id=com.google.android.apps.authenticator2&hl=en_US',
    },
    authy: {
      ios: 'https://apps.apple.com/us/app/twilio-authy/id494168017',
      android: 'https://play.google.com/store/apps/details?id=com.authy.authy&hl=en_US',
    },
  },

  appStoreUrl: surroundings.appStoreUrl ?? 'https://apps.apple.com',
  playStoreUrl: surroundings.playStoreUrl ?? 'https://play.google.com/store/apps/details?id=com.habitra.resident',
}
