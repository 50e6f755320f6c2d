import { ThemeProvider, useTheme } from '@habitra/native-ui'
import type { ThemeFactory, ThemeMode } from '@habitra/tokens'
import { useLayoutEffect, type PropsWithChildren } from 'react'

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
  useLayoutEffect(() => setTheme(theme), [theme, setTheme])
  useLayoutEffect(() => setMode(mode), [mode, setMode])
  return null
}
