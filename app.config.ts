import type { ExpoConfig } from 'expo/config'
import { version } from './package.json'

const { env } = process

/** What the app is told about the world around it; `src/utils/settings.ts` knows the defaults. */
const surroundings = {
  platformUrl: env.HABITRA_PLATFORM_URL,
  statusPageUrl: env.HABITRA_STATUS_PAGE_URL,
  uploadApiUrl: env.HABITRA_UPLOAD_API_URL,
  uploadCdnUrl: env.HABITRA_UPLOAD_CDN_URL,
  uploadPublicKey: env.HABITRA_UPLOAD_PUBLIC_KEY,
  linkHosts: env.HABITRA_LINK_HOSTS?.split(','),
  linkServiceDomain: env.HABITRA_LINK_SERVICE_DOMAIN,
  crashReportingAddress: env.HABITRA_CRASH_REPORTING_ADDRESS,
  supportPhoneNumber: env.HABITRA_SUPPORT_PHONE_NUMBER,
  supportEmail: env.HABITRA_SUPPORT_EMAIL,
  privacyPolicyUrl: env.HABITRA_PRIVACY_POLICY_URL,
  termsOfServiceUrl: env.HABITRA_TERMS_OF_SERVICE_URL,
  hiddenPartnerUrl: env.HABITRA_HIDDEN_PARTNER_URL,
  appStoreUrl: env.HABITRA_APP_STORE_URL,
  playStoreUrl: env.HABITRA_PLAY_STORE_URL,
}
export type Surroundings = Partial<typeof surroundings>

const config: ExpoConfig = {
  name: 'Habitra',
  slug: 'habitra',
  scheme: 'habitra',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'ios', 'web'],
  android: { package: 'com.habitra.resident' },
  ios: { bundleIdentifier: 'com.habitra.resident' },
  web: { bundler: 'metro', output: 'single' },
  // Without it the compiler's settings in babel.config.js do nothing.
  experiments: { reactCompiler: true },
  extra: { surroundings },
}

export default config
