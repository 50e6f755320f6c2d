import { keepTrying, loadPhoneNumbers, type PhoneNumbers, type PhoneRegion } from '@habitra/utils'
import { lazy, Suspense } from 'react'
import { TextInputField, useKeyPress, type TextInputFieldProps } from '../TextInputField'
import { usePhoneCaret } from './usePhoneCaret'

export interface PhoneInputFieldProps extends TextInputFieldProps, PhoneRegion {}

const LoadedField = lazy(() =>
  keepTrying(async () => {
    const phones = await loadPhoneNumbers()
    return { default: (props: PhoneInputFieldProps) => <PhoneField phones={phones} {...props} /> }
  }),
)

/** A phone number as it is written in one country; `IntlPhoneInputField` takes those of any. */
export function PhoneInputField({ defaultCountry, defaultCallingCode, ...field }: PhoneInputFieldProps) {
  return (
    <Suspense fallback={<TextInputField {...field} loading />}>
      <LoadedField {...{ defaultCountry, defaultCallingCode }} {...field} />
    </Suspense>
  )
}

function PhoneField({
  phones,
  defaultCountry = 'US',
  defaultCallingCode,
  textInputProps = {},
  ...props
}: PhoneInputFieldProps & { phones: PhoneNumbers }) {
  const { keyPressed, onKeyPress, forgetKey } = useKeyPress()
  const value = textInputProps.value ?? ''
  // What was deleted would come back at once if it was a bracket or a blank.
  const layOut = (text: string) =>
    keyPressed === 'Backspace' && text.length < value.length
      ? text
      : phones.formatAsTyped(text, { defaultCountry, defaultCallingCode })
  const caret = usePhoneCaret({ layOut, keyPressed, onChange: textInputProps.onChange })

  return (
    <TextInputField
      {...props}
      textInputProps={{
        autoComplete: 'tel',
        ...textInputProps,
        ...caret,
        keyboardType: 'phone-pad',
        onKeyPress: (event) => {
          onKeyPress(event)
          textInputProps.onKeyPress?.(event)
        },
        onChangeText: (text) => {
          forgetKey()
          textInputProps.onChangeText?.(layOut(text))
        },
      }}
    />
  )
}
