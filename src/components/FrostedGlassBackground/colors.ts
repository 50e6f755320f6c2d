import { useTheme } from '@habitra/native-ui'
import { getPhoneSystem } from '@habitra/utils'

/** The last two digits of a hex colour of eight: how much it covers. */
export type OpacitySuffix = string

const isBlurred = getPhoneSystem() === 'ios'

export const modalFrostedBackgroundOpacity: OpacitySuffix = isBlurred ? 'CC' : 'FC'

/** Behind a blur the background may show through more. */
export function useFrostedBackgroundOpacity(
  androidLightModeOpacity: OpacitySuffix = 'F5',
  androidDarkModeOpacity: OpacitySuffix = 'F7',
) {
  const { isDarkMode } = useTheme()
  if (isBlurred) return '80'
  return isDarkMode ? androidDarkModeOpacity : androidLightModeOpacity
}

/** The plain colour that goes with the frosted look. */
export function usePlatformBackgroundColor() {
  const { colorByMode, colors, isDarkMode } = useTheme()
  if (isBlurred) return isDarkMode ? '#373C43' : colors.white
  return colorByMode('gray050', 'gray925')
}
