import { toStartCase } from '@habitra/utils'
import { createContext, useContext, useState, type PropsWithChildren } from 'react'
import { Platform, View } from 'react-native'
import { useOwnTexts } from '../kitTexts'
import { OverScreens } from '../OverScreens'
import { english, spanish } from './strings'
import { Toast, type ToastProps } from './Toast'

export interface ToastOptions extends Pick<ToastProps, 'status' | 'title' | 'action' | 'clearAfter'> {
  message?: string
}

type AddToast = (options: ToastOptions) => void

const ToastContext = createContext<AddToast>(() => undefined)

/** Gives what shows a toast; without a provider that does nothing. */
export const useToast = () => useContext(ToastContext)

export interface ToastProviderProps extends PropsWithChildren {
  insets?: { bottom?: number; left?: number }
}

/** Shows toasts over its content, the newest on top. */
export function ToastProvider({ children, insets }: ToastProviderProps) {
  const texts: Record<string, string> = useOwnTexts(english, spanish)
  const { toasts, add, remove } = useToasts()
  return (
    <ToastContext value={add}>
      {children}
      <OverScreens visible={toasts.length > 0}>
        <View
          pointerEvents="box-none"
          aria-live={Platform.OS === 'web' ? 'polite' : undefined}
          style={{
            position: 'absolute',
            bottom: insets?.bottom ?? 20,
            left: insets?.left ?? 0,
            zIndex: 99,
            flexDirection: 'column-reverse',
          }}
        >
          {toasts.map(({ id, status = '', action, clearAfter, message = '', title }) => (
            <Toast
              key={id}
              id={id}
              status={status}
              action={action}
              clearAfter={clearAfter}
              message={message.trim()}
              title={title ?? texts[status] ?? toStartCase(status)}
              onClose={remove}
            />
          ))}
        </View>
      </OverScreens>
    </ToastContext>
  )
}

function useToasts() {
  const [{ toasts }, setState] = useState({ toasts: [] as (ToastOptions & { id: number })[], count: 0 })
  return {
    toasts,
    // By a counter: toasts of the same moment leave each by itself.
    add: (options: ToastOptions) =>
      setState((state) => ({ toasts: [...state.toasts, { ...options, id: state.count }], count: state.count + 1 })),
    remove: (id: number) =>
      setState((state) => ({ ...state, toasts: state.toasts.filter((toast) => toast.id !== id) })),
  }
}
