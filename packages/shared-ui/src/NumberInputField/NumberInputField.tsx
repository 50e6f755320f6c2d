import { isTruthy } from '@habitra/utils'
import type { TextInputProps } from 'react-native'
import { InputStepper } from '../InputStepper'
import { TextInputField, type TextInputFieldProps } from '../TextInputField'
import { useTypedText } from '../TextInputField/useTypedText'
import { transformInputNumber } from './transformInputNumber'

type NumberInputValue = number | string | null | undefined

export interface NumberInputFieldProps extends Omit<TextInputFieldProps, 'textInputProps'> {
  decimal?: boolean
  /** Smaller numbers can be typed on the way to larger ones; one that is left standing goes. 0 is no limit. */
  minValue?: number
  /** 0 is no limit. */
  maxValue?: number
  /** Buttons at the end of the field, in place of `EndAdornment`, make the number smaller and larger. */
  stepper?: boolean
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
  stepper = false,
  preserveLeadingZeros = false,
  textInputProps = {},
  ...props
}: NumberInputFieldProps) {
  const { value, onChangeText, onBlur, onSubmitEditing } = textInputProps
  const { text, keepTyped, forgetTyped } = useTypedText(value, toText)
  // A submission disables the field without its being left.
  if (props.disabled && text !== toText(value)) forgetTyped()

  const isTooSmall = (typed: string) => Boolean(minValue && Number(typed) && Number(typed) < minValue)
  const isTooLarge = (typed: string) => Boolean(maxValue && Number(typed) > maxValue)
  const toValue = (typed: string) => {
    if (isTooSmall(typed)) return undefined
    return preserveLeadingZeros ? typed : toNumber(typed)
  }

  const change = (input: string) => {
    const typed = transformInputNumber(input, { decimal, preserveLeadingZeros })
    if (isTooLarge(typed)) return
    const reported = toValue(typed)
    keepTyped(typed, reported)
    onChangeText?.(reported)
  }

  /** Nothing is left standing in the field that its owner doesn't have. */
  const settle = () => {
    if (!text || toValue(text) !== undefined) return
    forgetTyped()
    onChangeText?.(undefined)
  }

  const buttons = stepper && (
    <InputStepper
      displayValue={false}
      value={toNumber(text)}
      minValue={minValue}
      maxValue={maxValue}
      disabled={props.disabled || props.loading}
      onChangeValue={(next) => !isTooSmall(String(next)) && change(String(next))}
    />
  )

  return (
    <TextInputField
      endAdornment={buttons}
      {...props}
      {...(stepper && { EndAdornment: undefined })}
      textInputProps={{
        ...textInputProps,
        keyboardType: 'decimal-pad',
        style: [stepper && besideButtons, textInputProps.style],
        value: text,
        onChangeText: change,
        onBlur: (event) => {
          settle()
          onBlur?.(event)
        },
        // The return key may send the form while the field still has the focus.
        onSubmitEditing: (event) => {
          settle()
          onSubmitEditing?.(event)
        },
      }}
    />
  )
}

/** The stepper is wider than an icon: the text ends before it and the icons that may stand beside it. */
const besideButtons = { paddingRight: 168 }

const toText = (value: NumberInputValue) => (isTruthy(value) ? String(value) : '')

function toNumber(text: string) {
  const number = parseFloat(text)
  return Number.isNaN(number) ? undefined : number
}
