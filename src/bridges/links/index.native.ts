import { Linking, NativeModules, Platform } from 'react-native'
import { subscribeToBranch } from './branch'
import type { Links } from './types'

export type { ServiceLink } from './types'

export const links: Links = {
  open: (url) => Linking.openURL(url),
  openWifiSettings: () =>
    Platform.OS === 'ios' ? Linking.openURL('App-Prefs:') : Linking.sendIntent('android.settings.WIFI_SETTINGS'),
  getInitialLink: () => Linking.getInitialURL(),
  onLink: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
  onServiceLink: (listener) => (NativeModules.RNBranch ? subscribeToBranch(listener) : () => undefined),
}
