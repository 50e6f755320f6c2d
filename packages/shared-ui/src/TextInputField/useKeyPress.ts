import { useState } from 'react'
import type { TextInputKeyPressEvent } from 'react-native'

/** The last key pressed in a text input, "Backspace" for one: a text alone doesn't tell typing from deleting. */
export function useKeyPress() {
  const [keyPressed, setKeyPressed] = useState('')
  return {
    keyPressed,
    onKeyPress: ({ nativeEvent }: TextInputKeyPressEvent) => setKeyPressed(nativeEvent.key),
    /** What fills a field in presses no key. */
    forgetKey: () => setKeyPressed(''),
  }
}
