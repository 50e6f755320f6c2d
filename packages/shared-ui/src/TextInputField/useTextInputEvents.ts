import { useState, type RefObject } from 'react'
import type { BlurEvent, FocusEvent, TextInput, TextInputProps, View } from 'react-native'
import { useTextInputAutocomplete } from './useTextInputAutocomplete'

interface TextInputEventsOptions {
  textInputRef: RefObject<TextInput | null>
  clearAdornmentRef?: RefObject<View | null>
  textInputProps?: Pick<TextInputProps, 'onFocus' | 'onBlur'>
  disabled?: boolean
}

export function useTextInputEvents({
  textInputRef,
  clearAdornmentRef,
  textInputProps,
  disabled,
}: TextInputEventsOptions) {
  const [isFocused, setFocused] = useState(false)
  const { autocomplete } = useTextInputAutocomplete({ textInputRef })

  const focusInput = () => {
    if (!disabled) textInputRef.current?.focus()
  }

  return {
    isFocused,
    autocomplete,
    onFocus: (event: FocusEvent) => {
      if (disabled) return
      setFocused(true)
      textInputProps?.onFocus?.(event)
    },
    onBlur: (event: BlurEvent) => {
      // The clear button gives the focus back: the resident hasn't left the field.
      if (!disabled && movesTo(clearAdornmentRef, event)) return
      setFocused(false)
      if (!disabled) textInputProps?.onBlur?.(event)
    },
    onLabelPress: focusInput,
    onContainerPress: focusInput,
  }
}

/** Only browsers say where the focus goes. */
function movesTo(ref: RefObject<View | null> | undefined, { nativeEvent }: BlurEvent) {
  const next = 'relatedTarget' in nativeEvent && nativeEvent.relatedTarget
  return Boolean(next) && next === ref?.current
}
