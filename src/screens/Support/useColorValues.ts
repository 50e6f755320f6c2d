import { useTheme } from '@habitra/native-ui'
import type { ThemeColor } from '@habitra/tokens'

/** A colour by its name or as it is, or one for each mode. */
export type ColorValue = ThemeColor | (string & {}) | { light: string; dark: string }

/** Each as the theme has it at the moment. */
export function useColorValues<Key extends string>(values: Record<Key, ColorValue>): Record<Key, string>
export function useColorValues(values: Record<string, ColorValue>) {
  const { colors, isDarkMode } = useTheme()
  const byName: Partial<Record<string, string>> = colors
  return Object.fromEntries(
    Object.entries(values).map(([key, value]) => {
      const color = typeof value === 'string' ? value : value[isDarkMode ? 'dark' : 'light']
      return [key, byName[color] ?? color]
    }),
  )
}
