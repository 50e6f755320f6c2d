export { themes } from '../themes'
export { createCustomTheme } from './createCustomTheme'
export { ThemeConsumer, ThemeContext, ThemeProvider, useTheme, type ThemeContextValue } from './ThemeProvider'
