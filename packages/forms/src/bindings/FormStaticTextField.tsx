import { StaticTextField, type StaticTextFieldProps } from '@habitra/shared-ui'
import { useFieldError, useFieldTouched, useSetFieldError, useSetFieldTouched } from '../form/accessors'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

interface FormStaticTextFieldProps<Value>
  extends FormFieldBinding, Omit<StaticTextFieldProps<Value>, 'value' | 'onPress' | 'disabled'> {
  /** Gets what it takes to have a value chosen, and to store it. */
  onPress: (field: {
    value?: Value
    setValue: (value: unknown) => void
    error?: string
    setError: (error?: string) => void
    touched: boolean
    setTouched: (touched?: boolean) => void
  }) => void
}

/** Shows what the form holds; the resident chooses it elsewhere. */
export function FormStaticTextField<Value>({ onPress, ...props }: FormStaticTextFieldProps<Value>) {
  const { name } = props
  const { value, setValue, error: shownError, disabled } = useFieldBinding<Value>(props)
  const field = {
    value,
    setValue,
    error: useFieldError(name),
    setError: useSetFieldError(name),
    touched: useFieldTouched(name),
    setTouched: useSetFieldTouched(name),
  }
  return (
    <StaticTextField
      error={shownError}
      onClear={() => setValue(undefined)}
      {...props}
      disabled={disabled}
      value={value}
      onPress={() => onPress(field)}
    />
  )
}
