import { Platform } from 'react-native'

export type PhoneSystem = 'ios' | 'android'

/** The phone system that the app counts as where only the two phones are told apart: the browser goes with Android. */
export const getPhoneSystem = (): PhoneSystem => (Platform.OS === 'ios' ? 'ios' : 'android')

export const isTouchDevice = (): boolean => Platform.OS !== 'web' || navigator.maxTouchPoints > 0
