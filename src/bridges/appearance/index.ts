import type { Appearance } from './types'

export const appearance: Appearance = {
  setMode: (mode) => {
    document.documentElement.style.colorScheme = mode
  },
}
