import { isTruthy } from '@habitra/utils'
import { useState } from 'react'
import type { TextInputProps } from 'react-native'
import { TextInputField, type TextInputFieldProps } from '../TextInputField'
import { useTypedText } from '../TextInputField/useTypedText'
import { transformInputNumber } from './transformInputNumber'

type NumberInputValue = number | string | null | undefined

export interface NumberInputFieldProps extends Omit<TextInputFieldProps, 'textInputProps'> {
  decimal?: boolean
  /** Smaller numbers can be typed on the way to larger ones, but not left standing. 0 is no limit. */
  minValue?: number
  /** 0 is no limit. */
  maxValue?: number
  /** For codes: the value is the text of the digits. */
  preserveLeadingZeros?: boolean
  textInputProps?: Omit<TextInputProps, 'value' | 'onChangeText'> & {
    value?: NumberInputValue
    /** Gets nothing while there is no number in range. */
    onChangeText?: (value: number | string | undefined) => void
  }
}

export function NumberInputField({
  decimal = true,
  minValue,
  maxValue,
  preserveLeadingZeros = false,
  textInputProps = {},
  ...props
}: NumberInputFieldProps) {
  const { value, onChangeText, onFocus, onBlur } = textInputProps
  const { text, keepTyped, forgetTyped } = useTypedText(value, toText)
  const [valueBefore, setValueBefore] = useState(value)

  const isTooSmall = (typed: string) => Boolean(minValue && Number(typed) && Number(typed) < minValue)
  const isTooLarge = (typed: string) => Boolean(maxValue && Number(typed) > maxValue)

  const change = (input: string) => {
    const typed = transformInputNumber(input, { decimal, preserveLeadingZeros })
    if (isTooLarge(typed)) return
    const made = preserveLeadingZeros ? typed : toNumber(typed)
    const reported = isTooSmall(typed) ? undefined : made
    keepTyped(typed, reported)
    onChangeText?.(reported)
  }

  return (
    <TextInputField
      {...props}
      textInputProps={{
        ...textInputProps,
        keyboardType: 'decimal-pad',
        value: text,
        onChangeText: change,
        onFocus: (event) => {
          setValueBefore(value)
          onFocus?.(event)
        },
        onBlur: (event) => {
          if (isTooSmall(text)) {
            forgetTyped()
            onChangeText?.(valueBefore ?? undefined)
          }
          onBlur?.(event)
        },
      }}
    />
  )
}

const toText = (value: NumberInputValue) => (isTruthy(value) ? String(value) : '')

function toNumber(text: string) {
  const number = parseFloat(text)
  return Number.isNaN(number) ? undefined : number
}
