import type { ExpoConfig } from 'expo/config'

const config: ExpoConfig = {
  name: 'Habitra',
  slug: 'habitra',
  scheme: 'habitra',
  version: '4.9.2',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'ios', 'web'],
  android: { package: 'com.habitra.resident' },
  ios: { bundleIdentifier: 'com.habitra.resident' },
  web: { bundler: 'metro', output: 'single' },
}

export default config
