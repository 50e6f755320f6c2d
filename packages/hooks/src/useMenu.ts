import { useRef } from 'react'
import { Platform, type GestureResponderEvent, type View } from 'react-native'
import { useModalState } from './useModalState'

/** Properties for a button and for the menu that it opens. */
export function useMenu() {
  const { visible, onClose, onToggle } = useModalState()
  const button = useRef<View>(null)

  const onPress = (event?: GestureResponderEvent) => {
    if (event?.type === 'keydown') return
    onToggle()
  }

  const onKeyDown = (event: { key: string; preventDefault: () => void }) => {
    if (event.key !== ' ') return
    event.preventDefault()
    onToggle()
  }

  return {
    buttonProps: {
      ref: button,
      'aria-expanded': visible,
      onPress,
      onToggle,
      onLongPress: undefined,
      ...(Platform.OS === 'web' && { onKeyDown, 'aria-haspopup': 'menu' as const }),
    },
    menuProps: { targetRef: button, visible, onClose },
  }
}
