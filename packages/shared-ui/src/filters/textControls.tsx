/*
 * Lets a text or a number be typed as a draft that reaches `onChange` only when it is applied.
 * Each control keeps the raw text along with the last value it was given, so a new value from
 * outside replaces the draft while a mere render leaves it alone. `TextControl` holds no state and
 * draws the box and the button for both.
 */
import { Search } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { useState } from 'react'
import type { TextInputProps } from 'react-native'
import { transformInputNumber } from '../NumberInputField/transformInputNumber'
import { FilterControlApplyButton } from './FilterControlApplyButton'
import { FilterTextInput } from './FilterTextInput'
import type { FilterControlProps, TextFilterDef } from './types'

export function FilterControlText({ value = '', onChange, filterDef }: FilterControlProps<string, TextFilterDef>) {
  const [text, setText] = useState(value)
  const [lastValue, setLastValue] = useState(value)
  // Compares with the value of the last render, not with the text, or every keystroke would be
  // undone at once. Storing `lastValue` first makes the condition false when React renders again.
  if (value !== lastValue) {
    setLastValue(value)
    setText(value)
  }
  return (
    <TextControl
      {...{ text, filterDef }}
      onChangeText={setText}
      canApply={text !== ''}
      onApply={() => onChange(text)}
    />
  )
}

export function FilterControlNumber({ value, onChange, filterDef }: FilterControlProps<number, TextFilterDef>) {
  // The text is kept, not the number, because steps on the way such as `-` or `12.` would be lost
  // in a conversion.
  const [text, setText] = useState(value === undefined ? '' : String(value))
  const [lastValue, setLastValue] = useState(value)
  // `NaN` is not equal to itself, so with `!==` a value of `NaN` would set state on every render
  // without end.
  if (!Object.is(value, lastValue)) {
    setLastValue(value)
    if (value !== undefined) setText(String(value))
  }
  // A minus or a point alone is none yet.
  const number = parseFloat(text)
  // `onApply` hands on the parsed number, not the text: `12.` is stored as 12.
  return (
    <TextControl
      {...{ text, filterDef }}
      onChangeText={(typed) => setText(transformInputNumber(typed))}
      textInputProps={{ keyboardType: 'decimal-pad' }}
      canApply={Number.isFinite(number)}
      onApply={() => onChange(number)}
    />
  )
}

interface TextControlProps {
  filterDef: TextFilterDef
  text: string
  onChangeText: (text: string) => void
  textInputProps?: TextInputProps
  /**
   * Guards both ways to apply: it disables the button, and the return key, which the button can't
   * hold back, checks it separately.
   */
  canApply: boolean
  onApply: () => void
}

/** What is typed takes effect at the press of a button or of the return key. */
function TextControl({ filterDef, text, onChangeText, textInputProps, canApply, onApply }: TextControlProps) {
  // The definition's `inputProps` are spread last in the box below, so a handler given there takes
  // the place of the one set here.
  const { colors } = useTheme()
  return (
    <>
      <FilterTextInput
        label={filterDef.label}
        value={text}
        onChangeText={onChangeText}
        onClearInput={() => onChangeText('')}
        onSubmit={() => canApply && onApply()}
        StartAdornment={<Search size={20} color={colors.filterControlInputAdornment} />}
        textInputProps={textInputProps}
        {...filterDef.inputProps}
      />
      <FilterControlApplyButton disabled={!canApply} onPress={onApply} />
    </>
  )
}
