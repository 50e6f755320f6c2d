import { isLeftOverTap } from '@habitra/hooks'
import { Platform } from 'react-native'

/**
 * Nothing is pressed by the second half of a double click that began on another control: the first half has brought this
 * one there, such as an option of the menu that it opened. On phones each button asks for itself.
 */
export function ignoreLeftOverClicks() {
  if (Platform.OS !== 'web') return
  window.addEventListener(
    'click',
    (event) => {
      const control = event.target instanceof Element ? event.target.closest('[tabindex], a, button, input') : null
      if (!isLeftOverTap(control, { nativeEvent: event })) return
      event.preventDefault()
      event.stopImmediatePropagation()
    },
    { capture: true },
  )
}
