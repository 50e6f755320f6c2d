import type { ThemeMode } from '@habitra/tokens'
import { Appearance, Image, Platform } from 'react-native'

export const pictures = {
  light: require('../../assets/images/Splash_background_light.webp'),
  dark: require('../../assets/images/Splash_background_dark.webp'),
}

const loaded = new Set<ThemeMode>()

/** Only a browser has to fetch the picture. It gets the one for the device's colour mode, which most residents keep. */
export async function preloadPicture() {
  if (Platform.OS !== 'web') return
  const mode = Appearance.getColorScheme() === 'dark' ? 'dark' : 'light'
  // In a browser the picture's module is its address.
  await Image.prefetch(String(pictures[mode]))
  loaded.add(mode)
}

export const isPictureLoaded = (mode: ThemeMode) => loaded.has(mode)
