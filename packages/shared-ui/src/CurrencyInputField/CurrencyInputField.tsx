import { formatInputText } from '@habitra/formatters'
import { TextInputField, type TextInputFieldProps } from '../TextInputField'
import { useTypedText } from '../TextInputField/useTypedText'
import { getCurrencyMeta, transformInputText } from './currencyText'

export interface CurrencyInputFieldProps extends TextInputFieldProps {
  currency?: string
  locale?: string
  /** Without decimals the amount is rounded to whole units when the field is left. */
  decimal?: boolean
  /** Stands in the field while its owner holds no value. Another one takes the place of what was typed. */
  initialValue?: string | number
}

/** Its value is plain number text ("1234.50"); the resident reads and types currency text. */
export function CurrencyInputField({
  currency = 'USD',
  locale = 'en-US',
  decimal = false,
  initialValue,
  textInputProps = {},
  ...props
}: CurrencyInputFieldProps) {
  const { value, onChangeText, onBlur, onSubmitEditing } = textInputProps
  const format = (amount: string | undefined) => formatInputText(amount, { decimal, currency, locale })
  const parse = (text: string) => transformInputText(text, getCurrencyMeta({ locale, currency }))
  const first = value === undefined && initialValue ? String(initialValue) : undefined
  const { text, keepTyped, forgetTyped } = useTypedText(first ?? value, (amount) => format(amount) ?? amount ?? '')

  /** What is shown is what its owner has: rounded, unless there are decimals. */
  const settle = () => {
    const shown = format(value)
    if (!shown || !onChangeText) return
    forgetTyped()
    onChangeText(parse(shown))
  }

  return (
    <TextInputField
      {...props}
      textInputProps={{
        ...textInputProps,
        autoComplete: 'off',
        autoCorrect: false,
        autoCapitalize: 'none',
        value: text,
        onChangeText: (typed) => {
          if (!onChangeText) return
          const amount = parse(typed)
          keepTyped(typed, first ?? amount)
          onChangeText(amount)
        },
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
