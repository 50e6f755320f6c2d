import type { Appearance } from './types'

export const appearance: Appearance = {
  setMode: (mode) => {
    appearance.mode = mode
  },
}
