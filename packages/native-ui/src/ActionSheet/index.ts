export { ActionSheet, ActionSheetProvider } from './ActionSheet'
