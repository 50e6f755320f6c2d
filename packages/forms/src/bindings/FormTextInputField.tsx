import { TextInputField, type TextInputFieldProps } from '@habitra/shared-ui'
import { Platform } from 'react-native'
import { useFieldError, useIsFormLoading, useSetFieldTouched } from '../form/accessors'
import { useTextFieldBinding, type FormTextFieldBinding, type TransformingFieldBinding } from './useFieldBinding'

type FormTextInputFieldProps = FormTextFieldBinding & TransformingFieldBinding & TextInputFieldProps

/** Unlike the other fields it shows an error also before the resident has come to it, and is checked at every blur. */
export function FormTextInputField({ textInputProps, ...props }: FormTextInputFieldProps) {
  const error = useFieldError(props.name)
  const loading = useIsFormLoading()
  const setTouched = useSetFieldTouched(props.name)
  // What a phone's keyboard completes ends with a blank, which no address has. Browsers leave it out themselves.
  const isTrimmed = textInputProps?.keyboardType === 'email-address' && Platform.OS !== 'web'
  const transformValue = isTrimmed ? (text: string) => text.trim() : undefined
  const field = useTextFieldBinding(
    { error, loading, transformValue, ...props, textInputProps: { onBlur: () => setTouched(true), ...textInputProps } },
    { callerWins: true },
  )
  return <TextInputField {...field} />
}
