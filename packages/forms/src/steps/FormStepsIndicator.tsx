import { useDebounce } from '@habitra/hooks'
import { StepsIndicator, type StepsIndicatorProps } from '@habitra/shared-ui'
import { useIsFormLoading, useIsFormSubmitting, useSubmitForm } from '../form/accessors'

/** Its button submits the form around it, which goes on to the next step once the fields of this one are right. */
export function FormStepsIndicator({ previousDisabled = false, nextLoading = false, ...props }: StepsIndicatorProps) {
  const submit = useSubmitForm()
  const isSubmitting = useIsFormSubmitting()
  const isLoading = useIsFormLoading()
  // Most steps end at once: the button would flicker.
  const isWaiting = useDebounce(isSubmitting, 150)
  return (
    <StepsIndicator
      onNext={() => submit()}
      {...props}
      previousDisabled={previousDisabled || isSubmitting}
      nextLoading={nextLoading || isLoading || isWaiting}
    />
  )
}
