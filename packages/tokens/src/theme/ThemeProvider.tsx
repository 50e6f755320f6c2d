import { createContext, useContext, useMemo, useState, type ReactNode } from 'react'
import { Platform, useColorScheme } from 'react-native'
import type { Theme, ThemeFactory } from '../createTheme'
import type { ThemeColor } from '../colors'
import type { ThemeMode } from '../mode'
import { habitra } from '../themes'
import { GlobalStyles } from './GlobalStyles'

/** One colour for both modes, or one for each. */
export type ColorByMode = [light: ThemeColor, dark?: ThemeColor]

export interface ThemeContextValue extends Theme {
  mode: ThemeMode
  isDarkMode: boolean
  isLightMode: boolean
  colorByMode: (...names: ColorByMode) => string
  setTheme: (factory: ThemeFactory) => void
  /** Without a mode the phone's own setting counts. */
  setMode: (mode?: ThemeMode) => void
}

export const ThemeContext = createContext<ThemeContextValue | undefined>(undefined)
export const ThemeConsumer = ThemeContext.Consumer

/** Views are drawn below a provider, so nobody has to ask whether there is a theme. */
export const useTheme = () => useContext(ThemeContext) as ThemeContextValue

interface ThemeProviderProps {
  /** Read once; `setTheme` brings in another. */
  theme?: ThemeFactory
  initialMode?: ThemeMode
  children?: ReactNode
}

export function ThemeProvider({ theme = habitra, initialMode, children }: ThemeProviderProps) {
  const [factory, setFactory] = useState(() => theme)
  const [explicitMode, setMode] = useState(initialMode)
  const [lastInitialMode, setLastInitialMode] = useState(initialMode)
  const scheme = useColorScheme()
  const outer = useContext(ThemeContext)

  if (initialMode !== lastInitialMode) {
    setLastInitialMode(initialMode)
    if (Platform.OS !== 'web') setMode(initialMode)
  }

  const mode = explicitMode ?? (scheme === 'dark' ? 'dark' : 'light')

  // Every themed view compares this value and draws again with a new one.
  const value = useMemo((): ThemeContextValue => {
    const current = keptTheme(factory, mode)
    const isDarkMode = mode === 'dark'
    return {
      ...current,
      mode,
      isDarkMode,
      isLightMode: !isDarkMode,
      colorByMode: (light, dark) => current.colors[(isDarkMode && dark) || light],
      setTheme: (next) => setFactory(() => next),
      setMode,
    }
  }, [factory, mode])

  return (
    <ThemeContext value={value}>
      <GlobalStyles theme={value} outer={outer} />
      {children}
    </ThemeContext>
  )
}

const built = new WeakMap<ThemeFactory, Partial<Record<ThemeMode, Theme>>>()

/** One theme for each factory and mode, however many providers show it and however often the mode changes. */
function keptTheme(factory: ThemeFactory, mode: ThemeMode) {
  const themes = built.get(factory) ?? {}
  built.set(factory, themes)
  return (themes[mode] ??= factory(mode, Platform.OS))
}
