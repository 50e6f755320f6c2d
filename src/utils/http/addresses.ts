import { Platform } from 'react-native'
import { settings } from '../settings'

const loopbackHost = /^(localhost|127\.\d+\.\d+\.\d+|\[::1\])(:\d+)?$/

export const getBaseHost = () => settings.platformHost

/** Unencrypted requests stay on this machine, and release builds for the phones send none at all. */
function schemeFor(protocol: 'http' | 'ws') {
  const unencrypted = (__DEV__ || Platform.OS === 'web') && loopbackHost.test(getBaseHost())
  return unencrypted ? `${protocol}://` : `${protocol}s://`
}

export const getBaseUrl = () => schemeFor('http') + getBaseHost()
export const getApiBaseUrl = () => `${getBaseUrl()}/api`
export const getWebsocketUrl = () => `${schemeFor('ws')}${getBaseHost()}/socket`
export const getStatusPageBaseURL = () => settings.statusPageUrl
