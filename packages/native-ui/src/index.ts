export * from '@habitra/shared-ui'
export { ActionSheet, ActionSheetProvider } from './ActionSheet'
export { PlatformProvider } from './PlatformProvider'
