import type { Connectivity } from './types'

export const connectivity: Connectivity = {
  isConnected: async () => navigator.onLine,
  onChange: (listener) => {
    const report = () => listener(navigator.onLine)
    window.addEventListener('online', report)
    window.addEventListener('offline', report)
    return () => {
      window.removeEventListener('online', report)
      window.removeEventListener('offline', report)
    }
  },
}
