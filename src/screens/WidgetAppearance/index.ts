export { WidgetAppearance } from './WidgetAppearance'
