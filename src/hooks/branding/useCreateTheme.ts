/*
 * Combines the community's branding with a light or dark mode into the theme factory and the
 * colors that the navigation container takes. The mode begins as the phone's own and gives way to
 * the stored choice once an asynchronous read has brought it. The same read passes the mode in
 * force on to iOS.
 */
import type { ThemeMode } from '@habitra/tokens'
import { DefaultTheme, type Theme as NavigationTheme } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Platform, useColorScheme } from 'react-native'
import type { Branding } from '../../app/store/atoms/branding'
import { asyncStorageKeys, getStoredText } from '../../utils/storage'
import { sendDarkModeToiOS, sendLightModeToiOS } from './darkMode'
import { getHabitraTheme } from './getHabitraTheme'

/** What a theme provider and the navigation container are given. */
export function useCreateTheme(branding?: Branding) {
  const mode = useColorMode()
  const habitraTheme = getHabitraTheme(branding)
  const { colors } = habitraTheme(mode, Platform.OS)
  const navigationTheme: NavigationTheme = {
    dark: mode === 'dark',
    fonts: DefaultTheme.fonts,
    colors: {
      primary: colors.textPrimary,
      background: colors.pageBackground,
      card: colors.backgroundRaised,
      text: colors.textBody,
      border: colors.borderContainer,
      notification: colors.errorPrimary,
    },
  }
  return { habitraTheme, navigationTheme, mode }
}

/** The resident's choice, else the phone's. */
function useColorMode(): ThemeMode {
  const phoneMode = useColorScheme() === 'dark' ? 'dark' : 'light'
  const [chosen, setChosen] = useState<ThemeMode>()

  // The store doesn't report changes, so every drawing reads it again.
  useEffect(() => {
    let isLatest = true
    void readChosenMode().then((mode) => {
      if (!isLatest) return
      // React ignores a state equal to the one it holds, which ends the round of reading, setting
      // and drawing.
      setChosen(mode)
      if ((mode ?? phoneMode) === 'dark') sendDarkModeToiOS()
      else sendLightModeToiOS()
    })
    // Without a dependency list the effect runs after each drawing. The cleanup retires the read
    // before, so that a slow answer can't replace a later one.
    return () => {
      isLatest = false
    }
  })

  return chosen ?? phoneMode
}

async function readChosenMode() {
  const text = await getStoredText(asyncStorageKeys.darkMode)
  return text === 'dark' || text === 'light' ? text : undefined
}
