import { useTheme } from '@habitra/native-ui'
import { createTheme, type ThemeFactory } from '@habitra/tokens'
import type { PropsWithChildren } from 'react'
import { getHabitraTheme, useBrandingTheme } from '../../hooks/branding'
import { AppTheme } from './AppTheme'

/** The app's theme for the stacks of the tabs, where the badges of devices stand out more. */
export function TabTheme({ children }: PropsWithChildren) {
  const [branding] = useBrandingTheme()
  const { mode } = useTheme()
  return (
    <AppTheme theme={withClearBadges(getHabitraTheme(branding))} mode={mode}>
      {children}
    </AppTheme>
  )
}

const built = new WeakMap<ThemeFactory, ThemeFactory>()

/** One for all tabs: a theme of its own would hold up the first tap on each. */
function withClearBadges(theme: ThemeFactory) {
  const clear = built.get(theme) ?? createClearTheme(theme)
  built.set(theme, clear)
  return clear
}

const createClearTheme = (theme: ThemeFactory) =>
  createTheme({
    name: 'Habitra',
    extend: theme,
    customColorComponentAliases: (_palette, { backgroundPrimary }, mode) => ({
      deviceBadgeBackground: mode === 'light' ? '#FFFFFF' : backgroundPrimary,
    }),
  })
