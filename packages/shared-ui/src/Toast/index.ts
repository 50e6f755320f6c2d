export { Toast, type ToastProps } from './Toast'
export { ToastBase, type ToastBaseProps } from './ToastBase'
export { ToastProvider, useToast, type ToastOptions, type ToastProviderProps } from './ToastProvider'
