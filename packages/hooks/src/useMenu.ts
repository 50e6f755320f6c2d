import { useId, useRef } from 'react'
import { Platform, type GestureResponderEvent, type View } from 'react-native'
import { isSecondTap } from './isLeftOverTap'
import { useModalState } from './useModalState'

/** Properties for a button and for the menu that it opens. */
export function useMenu() {
  const { visible, onClose, onToggle } = useModalState()
  const button = useRef<View>(null)
  const id = useId()

  const onPress = (event?: GestureResponderEvent) => {
    // The second half of a double tap would close what the first one has just opened.
    if (event?.type === 'keydown' || isSecondTap(id, event)) return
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
