import { createContext, useContext, useEffect, useEffectEvent, useRef } from 'react'
import type { View } from 'react-native'

/** How often the form around a field has come back to the resident for something that is wrong in it. */
export const FormRefusals = createContext(0)

/** Given by the scroll view around a form: brings a message into view. Of several at once the first one counts. */
export const ShowMessage = createContext<((message: View) => void) | undefined>(undefined)

/** For the message of a field: without it a button above a long form would seem to do nothing. */
export function useShownMessage(isError: boolean) {
  const message = useRef<View>(null)
  const refusals = useContext(FormRefusals)
  const show = useContext(ShowMessage)
  const showError = useEffectEvent(() => {
    if (isError && message.current) show?.(message.current)
  })
  useEffect(() => {
    if (refusals) showError()
  }, [refusals])
  return message
}
