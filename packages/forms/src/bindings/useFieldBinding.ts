import { bindField, useBoundTextField, type BoundTextFieldProps, type FormFieldBinding } from '@habitra/shared-ui'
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

export type { FormFieldBinding, FormTextFieldBinding, TransformingFieldBinding } from '@habitra/shared-ui'

/**
 * Ties a field to one value of the form around it. The field is drawn again when its own value, error or touched flag
 * changes, or the form starts or ends loading or submitting, and not when another field does.
 */
export function useFieldBinding<Value>({ name, disabled }: FormFieldBinding) {
  const isSubmitting = useIsFormSubmitting()
  const isLoading = useIsFormLoading()
  const setTouched = useSetFieldTouched(name)
  return bindField<Value>(
    {
      value: useFieldValue<Value>(name),
      setValue: useSetFieldValue(name),
      error: useFieldError(name),
      isTouched: useFieldTouched(name),
      setTouched: () => setTouched(true),
      isBusy: isSubmitting || isLoading,
      submit: useSubmitForm(),
    },
    { disabled },
  )
}

/** The properties of a text field, completed by those that tie it to its form. */
export const useTextFieldBinding = <Value, Props extends object>(
  field: Props & BoundTextFieldProps<Value>,
  options?: { callerWins?: boolean },
) => useBoundTextField(field, useFieldBinding<Value>(field), options)
