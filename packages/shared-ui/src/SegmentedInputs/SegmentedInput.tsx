import { useFocusGivenBack, useWebEvent } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { useEffect, useRef, useState } from 'react'
import { Platform, type TextInput as NativeTextInput, type TextInputProps } from 'react-native'
import { TextInput, useCaretAtEnd } from '../TextInput'
import { readTyped } from './readTyped'
import { useSegmentedRow } from './SegmentedInputs'

const digits = [...'0123456789']
/** What people write between the parts of a date or time. */
const separators = [...'/:.- ']

export interface SegmentedInputProps extends Omit<
  TextInputProps,
  'value' | 'editable' | 'onKeyPress' | 'onPaste' | 'onFocus' | 'onBlur' | 'onChange' | 'onChangeText'
> {
  /** The place in the row, from 0. */
  index: number
  /** Decides the width, too. */
  placeholder: string
  value?: string
  /**
   * One of the allowed keys. The box itself keeps nothing: it shows what `value` then is. The first key since the box got
   * the focus replaces what is there: 30 typed over 05 isn't 53.
   */
  onKeyPress: (key: string, isFirst: boolean) => void
  onArrowUp: () => void
  onArrowDown: () => void
  /** More than one character at once. */
  onPaste?: (text: string) => void
  /** "Backspace" always is one. */
  allowedKeys?: readonly string[]
}

/** A box for one part of a value. */
export function SegmentedInput({
  index,
  placeholder,
  value = '',
  onKeyPress,
  onArrowUp,
  onArrowDown,
  onPaste,
  allowedKeys = digits,
  'aria-label': label,
  accessibilityHint,
  style,
  ...input
}: SegmentedInputProps) {
  const { colors, rounding } = useTheme()
  const { attach, goOn, goBack, focusInput, disabled, aria, name, hint, ...row } = useSegmentedRow()
  const ref = useRef<NativeTextInput>(null)
  useEffect(() => attach(index, ref.current), [attach, index])
  const [isFocused, setFocused] = useState(false)
  const keepFocus = useFocusGivenBack(disabled)

  const isFirstKey = useRef(true)
  const type = (text: string) => {
    const typed = text.trim()
    if (typed === 'Backspace' || allowedKeys.includes(typed)) {
      onKeyPress(typed, isFirstKey.current)
      isFirstKey.current = false
    } else if (typed.length > 1) onPaste?.(typed)
    // The 1 of 1:05 waits for a second digit: without the colon it would be 10. A whole part has led on by itself.
    else if (separators.includes(text) && value && !isFirstKey.current) focusInput(index + 1)
  }

  const commands: Record<string, () => void> = {
    Enter: () => {
      keepFocus() // A form disables its fields while it is sent.
      goOn(index)
    },
    ArrowRight: () => goOn(index, false),
    ArrowLeft: () => goBack(index),
    ArrowUp: onArrowUp,
    ArrowDown: onArrowDown,
  }
  // A browser names each key and lets it be held back, so that no text changes.
  useWebEvent(ref, 'keydown', (event) => {
    const { key } = event
    if (disabled || event.ctrlKey || event.metaKey || event.altKey) return
    if (!(key in commands) && key !== 'Backspace' && key.length > 1) return
    event.preventDefault()
    if (key in commands) commands[key]?.()
    else type(key)
  })
  useWebEvent(ref, 'paste', (event) => {
    event.preventDefault()
    if (!disabled) type(event.clipboardData?.getData('text') ?? '')
  })

  // The keyboards of phones, in a browser too, only tell what the text has become.
  const reported = useRef(value)
  const caret = useCaretAtEnd(value)
  const changeText = (text: string) => {
    const typed = readTyped(text, value, reported.current)
    reported.current = text
    caret.release(text)
    type(typed)
  }

  const look = disabled ? 'Disabled' : ''
  const stroke = isFocused && !disabled ? 'Focused' : look
  return (
    <TextInput
      ref={ref}
      value={value}
      onChangeText={changeText}
      selection={caret.selection}
      onSelectionChange={caret.onSelectionChange}
      caretHidden
      selectionColor="transparent"
      editable={!disabled}
      placeholder={placeholder}
      submitBehavior="submit"
      onSubmitEditing={Platform.OS === 'web' ? undefined : () => goOn(index)}
      onFocus={() => {
        row.onFocus()
        isFirstKey.current = true
        setFocused(true)
      }}
      onBlur={() => {
        row.onBlur()
        setFocused(false)
      }}
      autoComplete="off"
      autoCorrect={false}
      aria-label={Platform.OS === 'web' ? label : [name, label].filter(Boolean).join(', ')}
      accessibilityHint={[accessibilityHint, hint].filter(Boolean).join('. ') || undefined}
      {...aria}
      {...input}
      style={[
        {
          width: placeholder.length === 2 ? 36 : 12 * placeholder.length,
          minHeight: 28,
          paddingHorizontal: 0,
          paddingTop: 0,
          paddingBottom: 0,
          borderWidth: 1,
          borderRadius: rounding.md,
          textAlign: 'center',
          color: colors[`inputSegmentedControlText${look}`],
          backgroundColor: colors[`inputSegmentedControlBackground${look}`],
          borderColor: colors[`inputSegmentedControlStroke${stroke}`],
        },
        style,
      ]}
    />
  )
}
