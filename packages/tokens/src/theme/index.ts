export { themes } from '../themes'
export { createCustomTheme } from './createCustomTheme'
export {
  ThemeConsumer,
  ThemeContext,
  ThemeProvider,
  useTheme,
  type ColorByMode,
  type ThemeContextValue,
} from './ThemeProvider'
