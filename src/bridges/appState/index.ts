import { AppState } from 'react-native'
import type { AppState as AppStateBridge } from './types'

export type { AppStatus } from './types'

// In the browser the app is in the background while its tab is hidden.
export const appState: AppStateBridge = {
  onChange: (listener) => {
    const subscription = AppState.addEventListener('change', (status) => {
      if (status === 'active' || status === 'inactive' || status === 'background') listener(status)
    })
    return () => subscription.remove()
  },
}
