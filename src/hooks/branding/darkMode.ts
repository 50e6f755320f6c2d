import { getPhoneSystem } from '@habitra/utils'
import { appearance } from '../../bridges/appearance'

const sendModeToiOS = (mode: 'light' | 'dark') => {
  if (getPhoneSystem() === 'ios') appearance.setMode(mode)
}

export const sendDarkModeToiOS = () => sendModeToiOS('dark')
export const sendLightModeToiOS = () => sendModeToiOS('light')

/** Only for Android: callers check that first. */
export const sendModeToAndroid = (mode: 'light' | 'dark') => appearance.setMode(mode)
