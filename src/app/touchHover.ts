import { Platform } from 'react-native'

/**
 * After a tap the browser has a mouse enter whatever comes to stand in that place, and a control there would look
 * hovered until the next tap. Where nothing can hover, no control hears of it.
 */
export function ignoreHoverWithoutMouse() {
  if (Platform.OS !== 'web') return
  const canHover = matchMedia('(any-hover: hover)')
  window.addEventListener(
    'pointerenter',
    (event) => {
      if (event.pointerType === 'mouse' && !canHover.matches) event.stopImmediatePropagation()
    },
    { capture: true },
  )
}
