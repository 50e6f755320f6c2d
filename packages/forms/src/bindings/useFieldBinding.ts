import type { TextInputProps } from 'react-native'
import {
  useFieldError,
  useFieldTouched,
  useFieldValue,
  useIsFormLoading,
  useIsFormSubmitting,
  useSetFieldTouched,
  useSetFieldValue,
  useSubmitForm,
} from '../form/accessors'

/** What a field tied to a form takes beside the field's own properties. */
export interface FormFieldBinding {
  /** The field's key among the form's values, never a path. */
  name: string
  disabled?: boolean
}

/**
 * Ties a field to one value of the form around it. The field is drawn again when its own value, error or touched flag
 * changes, or the form starts or ends loading or submitting, and not when another field does.
 */
export function useFieldBinding<Value>({ name, disabled = false }: FormFieldBinding) {
  const error = useFieldError(name)
  const isTouched = useFieldTouched(name)
  const isSubmitting = useIsFormSubmitting()
  const isLoading = useIsFormLoading()
  const setTouched = useSetFieldTouched(name)
  return {
    value: useFieldValue<Value>(name),
    /** Marks the field touched, too, and has it checked. */
    setValue: useSetFieldValue(name),
    /** Nobody is told off for a field that they haven't come to yet. */
    error: isTouched ? error : undefined,
    /** What is typed while the form loads would be lost. */
    disabled: disabled || isSubmitting || isLoading,
    /** For the field's blur. */
    touch: () => {
      if (!isTouched) setTouched(true)
    },
  }
}

export interface FormTextFieldBinding extends FormFieldBinding {
  /** The keyboard's return key submits the form. */
  submitOnEnter?: boolean
}

/** From what was typed to the value that the form keeps, which the field then shows. */
export interface TransformingFieldBinding {
  transformValue?: (text: string) => string
}

interface TextFieldProps<Value> extends FormTextFieldBinding {
  transformValue?(typed: unknown): unknown
  error?: string
  textInputProps?: Omit<TextInputProps, 'value' | 'onChangeText'> & { value?: Value }
}

/** The properties of a text field, completed by those that tie it to its form. */
export function useTextFieldBinding<Value, Props extends object>(
  field: Props & TextFieldProps<Value>,
  { callerWins = false } = {},
) {
  const {
    name,
    submitOnEnter,
    transformValue,
    error: callersError,
    disabled: isDisabled,
    textInputProps,
    ...props
  } = field
  const { value, setValue, error, disabled, touch } = useFieldBinding<Value>({ name, disabled: isDisabled })
  const submit = useSubmitForm()
  const bound = {
    value,
    onChangeText: (typed: unknown) => setValue(transformValue ? transformValue(typed) : typed),
    onBlur: touch,
    ...(submitOnEnter ? { onSubmitEditing: submit } : undefined),
  }
  return {
    ...props,
    error: callersError ?? error,
    disabled,
    textInputProps: callerWins ? { ...bound, ...textInputProps } : { ...textInputProps, ...bound },
  }
}
