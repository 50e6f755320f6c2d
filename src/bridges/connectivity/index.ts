import type { Connectivity } from './types'

declare global {
  /** Not every browser has it. */
  interface Navigator {
    connection?: { saveData?: boolean }
  }
}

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
  savesData: () => navigator.connection?.saveData === true,
}
