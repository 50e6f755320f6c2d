export { ActionSheetBase, type ActionSheetBaseProps } from './ActionSheetBase'
export { ActionSheetProviderBase } from './ActionSheetProviderBase'
export { ActionSheetContext, helpersNoop, type ActionSheetAction, type ActionSheetHelpers } from './context'
export { useActionSheet } from './useActionSheet'
