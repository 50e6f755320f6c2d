/*
 * How a field is tied to a form, whichever library holds it. `@habitra/forms` asks its own form and names its fields
 * `Form…`, `Formik…` ask the form of formik.
 */
import type { TextInputProps } from 'react-native'
import { useCaret } from '../TextInputField/useCaret'

/** What a field tied to a form takes beside the field's own properties. */
export interface FormFieldBinding {
  /** The field's key in its form. */
  name: string
  disabled?: boolean
}

/** What a form tells of one of its fields, and takes from it. */
export interface FormFieldAccess<Value> {
  value: Value | undefined
  setValue: (value: unknown) => void
  error: string | undefined
  isTouched: boolean
  /** Called once, when the resident leaves the field for the first time. */
  setTouched: () => void
  /** The form is submitting, or its first values are on their way: what is typed would be lost. */
  isBusy: boolean
  submit: () => void
}

export interface FieldBinding<Value> {
  value: Value | undefined
  setValue: (value: unknown) => void
  error: string | undefined
  disabled: boolean
  /** For the field's blur. */
  touch: () => void
  submit: () => void
}

export const bindField = <Value>(
  { value, setValue, error, isTouched, setTouched, isBusy, submit }: FormFieldAccess<Value>,
  { disabled = false }: Pick<FormFieldBinding, 'disabled'>,
): FieldBinding<Value> => ({
  value,
  setValue,
  /** Nobody is told off for a field that they haven't come to yet. */
  error: isTouched ? error : undefined,
  disabled: disabled || isBusy,
  touch: () => {
    if (!isTouched) setTouched()
  },
  submit: () => {
    // The field that the keyboard is in keeps it while its form is sent.
    if (!disabled && !isBusy) submit()
  },
})

export interface FormTextFieldBinding extends FormFieldBinding {
  /** The keyboard's return key submits the form. */
  submitOnEnter?: boolean
}

/** From what was typed to the value that the form keeps, which the field then shows. */
export interface TransformingFieldBinding {
  transformValue?: (text: string) => string
}

/** The properties of a text field that shows nothing but what its form holds. */
export type FormTextOnly<Props> = Omit<Props, 'textInputProps'> & {
  textInputProps?: Omit<TextInputProps, 'value' | 'onChangeText'>
}

export interface BoundTextFieldProps<Value> extends FormTextFieldBinding {
  transformValue?(typed: unknown): unknown
  error?: string
  textInputProps?: Omit<TextInputProps, 'value' | 'onChangeText'> & { value?: Value }
}

/** The properties of a text field, completed by those that tie it to its form. */
export function useBoundTextField<Value, Props extends object>(
  field: Props & BoundTextFieldProps<Value>,
  { value, setValue, error, disabled, touch, submit }: FieldBinding<Value>,
  { callerWins = false } = {},
) {
  const {
    name: _name,
    submitOnEnter,
    transformValue,
    error: callersError,
    disabled: _isDisabled,
    textInputProps,
    ...props
  } = field
  const caret = useCaret((text, place) => String(transformValue?.(text.slice(0, place))).length)
  const bound = {
    value: value ?? undefined,
    onChangeText: (typed: unknown) => setValue(transformValue ? transformValue(typed) : typed),
    onBlur: touch,
    ...(transformValue && caret),
    ...(submitOnEnter ? { onSubmitEditing: submit } : undefined),
  }
  return {
    ...props,
    error: callersError ?? error,
    disabled,
    textInputProps: callerWins ? { ...bound, ...textInputProps } : { ...textInputProps, ...bound },
  }
}
