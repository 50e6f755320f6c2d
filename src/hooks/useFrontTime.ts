import { useFocusEffect } from '@react-navigation/native'
import { useReducer } from 'react'

/** When the screen last came to the front, in milliseconds. */
export function useFrontTime() {
  const [time, renew] = useReducer(() => Date.now(), undefined, Date.now)
  useFocusEffect(renew)
  return time
}
