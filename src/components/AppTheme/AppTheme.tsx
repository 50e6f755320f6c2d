import { ThemeProvider, useTheme } from '@habitra/native-ui'
import type { ThemeFactory, ThemeMode } from '@habitra/tokens'
import { useLayoutEffect, useRef, type PropsWithChildren } from 'react'

interface Looks {
  theme: ThemeFactory
  mode: ThemeMode
}

/** Follows its props, unlike the kit's provider, which keeps its first theme and, in the browser, its first mode. */
export const AppTheme = ({ theme, mode, children }: PropsWithChildren<Looks>) => (
  <ThemeProvider theme={theme} initialMode={mode}>
    <Follow theme={theme} mode={mode} />
    {children}
  </ThemeProvider>
)

function Follow({ theme, mode }: Looks) {
  const { setTheme, setMode } = useTheme()
  // What the provider already shows: setting it again would draw the first screen twice.
  const shown = useRef({ theme, mode })
  useLayoutEffect(() => {
    if (theme !== shown.current.theme) setTheme(theme)
    if (mode !== shown.current.mode) setMode(mode)
    shown.current = { theme, mode }
  }, [theme, mode, setTheme, setMode])
  return null
}
