import {
  useFieldError,
  useFieldTouched,
  useFieldValue,
  useIsFormSubmitting,
  useSetFieldValue,
  useSubmitForm,
} from '@habitra/forms'
import { VerificationInput, type VerificationInputProps } from '@habitra/native-ui'
import { crashReporting } from '../../../bridges/crashReporting'

interface FormVerificationInputProps extends Omit<VerificationInputProps, 'value' | 'error' | 'disabled' | 'onChange'> {
  name: string
  /** The last character submits the form. */
  submitOnComplete?: boolean
  onChange?: (text: string) => void
}

/** Unlike the kit's field it leaves the words below the cells to the prompt, which shows them at once. */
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
    <crashReporting.Masked style={{ alignSelf: 'stretch' }}>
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
