import { createTheme, type ThemeOptions } from '../createTheme'
import { useTheme } from './ThemeProvider'

export const createCustomTheme = (options: ThemeOptions) => ({
  theme: createTheme(options),
  useCustomTheme: useTheme,
})
