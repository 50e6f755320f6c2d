import { useTheme } from '@habitra/native-ui'
import type { ThemeColor } from '@habitra/tokens'

/** Text and ground of one choice among several. What was chosen can still be seen while it can't be changed. */
export function useChoiceColors(isSelected: boolean, disabled: boolean): [color: ThemeColor, ground: ThemeColor] {
  const { isDarkMode } = useTheme()
  const idle = isDarkMode ? 'gray700' : 'gray100'
  if (!disabled) return isSelected ? ['textPrimaryInverse', 'primary'] : ['textPrimary', idle]
  if (isSelected) return ['buttonTextDisabled', 'buttonBackgroundDisabled']
  return [isDarkMode ? 'backgroundMutedSecondary' : 'buttonTextDisabled', idle]
}
