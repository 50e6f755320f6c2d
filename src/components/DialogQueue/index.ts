export { createUseProvidedContextHook } from './createUseProvidedContextHook'
export { DialogContextProvider, useDialog, type ConfirmOptions } from './DialogContext'
