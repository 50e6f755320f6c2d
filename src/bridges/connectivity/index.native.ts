import { addEventListener, fetch } from '@react-native-community/netinfo'
import type { Connectivity } from './types'

export const connectivity: Connectivity = {
  isConnected: async () => (await fetch()).isConnected,
  onChange: (listener) => addEventListener(({ isConnected }) => listener(isConnected)),
  // All of the app's code is on the phone.
  savesData: () => false,
}
