import { GestureHandlerRootView } from 'react-native-gesture-handler'
import type { GestureRootComponent } from './types'

/** Phones recognise gestures only below this. */
export const GestureRoot: GestureRootComponent = ({ children }) => (
  <GestureHandlerRootView>{children}</GestureHandlerRootView>
)
