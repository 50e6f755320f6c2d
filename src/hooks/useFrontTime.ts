import { useFocusEffect } from '@react-navigation/native'
import { useReducer } from 'react'
import { useOnAppToForeground } from './useOnAppToForeground'

/** When the resident last came to the screen, from another one or back to the app, in milliseconds. */
export function useFrontTime() {
  const [time, renew] = useReducer(() => Date.now(), undefined, Date.now)
  useFocusEffect(renew)
  useOnAppToForeground(renew)
  return time
}
