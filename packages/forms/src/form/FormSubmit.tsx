import { useDebounce } from '@habitra/hooks'
import { Button, useKitTexts, type ButtonProps } from '@habitra/shared-ui'
import { useIsFormLoading, useIsFormSubmitting, useIsFormValidating, useSubmitForm } from './accessors'

interface FormSubmitProps extends Omit<ButtonProps, 'children'> {
  label?: string
  submittingLabel?: string
}

/** The button that submits the form around it. */
export function FormSubmit({ label, submittingLabel, disabled = false, ...props }: FormSubmitProps) {
  const texts = useKitTexts()
  const isSubmitting = useIsFormSubmitting()
  const isLoading = useIsFormLoading()
  const submit = useSubmitForm()
  // Most checks end at once: the button would flicker at every key.
  const isValidating = useDebounce(useIsFormValidating(), 150)

  return (
    <Button isLoading={isLoading} onPress={submit} {...props} disabled={disabled || isSubmitting || isValidating}>
      {isSubmitting ? (submittingLabel ?? texts.submitting) : (label ?? texts.submit)}
    </Button>
  )
}
