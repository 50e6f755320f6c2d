import { useLayoutEffect, useState } from 'react'
import { Keyboard, Platform } from 'react-native'

/** How high a phone's keyboard is, 0 without one. On Android the phone's own bar lies below it and isn't counted. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0)
  // Listens before a field that takes the focus at once brings the keyboard.
  useLayoutEffect(() => {
    // An iPhone tells beforehand, an Android phone only afterwards.
    const moment = Platform.OS === 'ios' ? 'Will' : 'Did'
    const listeners = [
      Keyboard.addListener(`keyboard${moment}Show`, ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener(`keyboard${moment}Hide`, () => setHeight(0)),
    ]
    return () => listeners.forEach((listener) => listener.remove())
  }, [])
  return height
}
