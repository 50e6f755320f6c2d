import { useWebEvent } from '@habitra/hooks'
import { useState, type RefObject } from 'react'
import type { TextInput } from 'react-native'

/** Whether the browser has filled the field in, of which it tells by an animation of the page's style sheet only. */
export function useTextInputAutocomplete({ textInputRef }: { textInputRef: RefObject<TextInput | null> }) {
  const [autocomplete, setAutocomplete] = useState(false)
  useWebEvent(textInputRef, 'animationstart', ({ animationName }) => {
    if (animationName === 'onAutoFillStart') setAutocomplete(true)
    if (animationName === 'onAutoFillCancel') setAutocomplete(false)
  })
  return { autocomplete }
}
