import { Platform, type GestureResponderEvent, type PressableProps } from 'react-native'

interface Pressed {
  role?: PressableProps['role']
  href?: string
  onPress?: ((event: GestureResponderEvent) => void) | null
}

/** The browser's toolkit lets the keyboard reach a link without an address, but not press it. */
export const pressByEnter = ({ role, href, onPress }: Pressed) =>
  Platform.OS === 'web' &&
  role === 'link' &&
  !href && {
    onKeyDown: (event: GestureResponderEvent & { key: string; repeat: boolean }) => {
      // A control inside the link takes its own keys.
      if (event.key === 'Enter' && !event.repeat && event.target === event.currentTarget) onPress?.(event)
    },
  }
