export { AppTheme } from './AppTheme'
export { TabTheme } from './TabTheme'
