import { ownModule } from '../ownModule'
import type { Appearance } from './types'

interface DarkModeModule {
  setDarkMode?: () => void
  setLightMode?: () => void
  setAndroidTheme?: (mode: 'light' | 'dark') => void
}

const module = ownModule<DarkModeModule>('DarkModeModule')

export const appearance: Appearance = {
  setMode: (mode) => {
    module?.setAndroidTheme?.(mode)
    if (mode === 'dark') module?.setDarkMode?.()
    else module?.setLightMode?.()
  },
}
