export { createUseProvidedContextHook } from './createUseProvidedContextHook'
export { DialogContextProvider, useDialog } from './DialogContext'
export { useAlert } from './useAlert'
