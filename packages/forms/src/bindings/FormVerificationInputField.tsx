/*
 * Ties the code input to its form and, unless told otherwise, submits the form once the code is
 * complete.
 */
import { VerificationInput, type VerificationInputProps } from '@habitra/shared-ui'
import { useSubmitForm } from '../form/accessors'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

interface FormVerificationInputFieldProps
  extends FormFieldBinding, Omit<VerificationInputProps, 'value' | 'error' | 'disabled' | 'onChange'> {
  /** The last character submits the form. */
  submitOnComplete?: boolean
  onChange?: (text: string) => void
}

export function FormVerificationInputField({
  name,
  disabled: isDisabled,
  submitOnComplete = true,
  onChange,
  onComplete,
  ...props
}: FormVerificationInputFieldProps) {
  // The form may hold a number: 0 is shown as '0', while null and undefined give an empty input.
  const { value, setValue, error, disabled } = useFieldBinding<string | number>({ name, disabled: isDisabled })
  const submit = useSubmitForm()
  return (
    <VerificationInput
      {...props}
      value={String(value ?? '')}
      error={error}
      disabled={disabled}
      onChange={(text) => {
        // The form is told before the caller.
        setValue(text)
        onChange?.(text)
      }}
      onComplete={(text) => {
        // Submitting is asked for first, so the caller's onComplete cannot hold it back.
        if (submitOnComplete) submit()
        onComplete?.(text)
      }}
    />
  )
}
