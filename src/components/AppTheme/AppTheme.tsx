import { ThemeProvider, useTheme } from '@habitra/native-ui'
import type { ThemeFactory, ThemeMode } from '@habitra/tokens'
import { useLayoutEffect, useRef, type PropsWithChildren } from 'react'

interface Looks {
  theme: ThemeFactory
  mode: ThemeMode
}

/** A theme that follows its properties: the kit's provider keeps the theme, and in the browser the mode, it began with. */
export const AppTheme = ({ theme, mode, children }: PropsWithChildren<Looks>) => (
  <ThemeProvider theme={theme} initialMode={mode}>
    <Follow theme={theme} mode={mode} />
    {children}
  </ThemeProvider>
)

function Follow({ theme, mode }: Looks) {
  const { setTheme, setMode } = useTheme()
  // What the provider shows already. Telling it again would cost the first screen a second, hurried drawing.
  const shown = useRef({ theme, mode })
  useLayoutEffect(() => {
    if (theme !== shown.current.theme) setTheme(theme)
    if (mode !== shown.current.mode) setMode(mode)
    shown.current = { theme, mode }
  }, [theme, mode, setTheme, setMode])
  return null
}
