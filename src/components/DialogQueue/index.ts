export { createUseProvidedContextHook } from './createUseProvidedContextHook'
export { DialogContextProvider, useDialog } from './DialogContext'
