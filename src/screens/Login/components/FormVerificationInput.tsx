import {
  useFieldError,
  useFieldTouched,
  useFieldValue,
  useIsFormSubmitting,
  useSetFieldValue,
  useSubmitForm,
} from '@habitra/forms'
import { crashReporting } from '../../../bridges/crashReporting'
import { VerificationInput, type VerificationInputProps } from './VerificationInput'

interface FormVerificationInputProps extends Omit<VerificationInputProps, 'value' | 'error' | 'disabled'> {
  name: string
  /** The last character submits the form. */
  submitOnComplete?: boolean
}

export function FormVerificationInput({
  name,
  onChange,
  onComplete,
  submitOnComplete = true,
  ...props
}: FormVerificationInputProps) {
  const value = useFieldValue<string>(name)
  const error = useFieldError(name)
  const isTouched = useFieldTouched(name)
  const isSubmitting = useIsFormSubmitting()
  const setValue = useSetFieldValue(name)
  const submit = useSubmitForm()
  return (
    <crashReporting.Masked>
      <VerificationInput
        {...props}
        value={value ?? ''}
        disabled={isSubmitting}
        error={!isSubmitting && isTouched && Boolean(error)}
        onChange={(text) => {
          setValue(text)
          onChange?.(text)
        }}
        onComplete={(text) => {
          if (submitOnComplete) submit()
          onComplete?.(text)
        }}
      />
    </crashReporting.Masked>
  )
}
