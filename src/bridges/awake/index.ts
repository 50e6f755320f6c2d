import { useKeepAwake } from 'expo-keep-awake'
import type { ScreenStaysOn as Component } from './types'

export const ScreenStaysOn: Component = () => {
  // Not every browser can do it: that is no fault when the call ends.
  useKeepAwake(undefined, { suppressDeactivateWarnings: true })
  return null
}
