/*
 * Draws a button that is closed and changes its label for as long as the form is being sent.
 */
import { useFormikContext } from 'formik'
import { Button, type ButtonProps } from '../Button'
import { useKitTexts } from '../kitTexts'

interface FormikSubmitProps extends Omit<ButtonProps, 'children'> {
  label?: string
  submittingLabel?: string
}

/** The button that submits the formik form around it. */
export function FormikSubmit({ label, submittingLabel, disabled = false, ...props }: FormikSubmitProps) {
  const texts = useKitTexts()
  const { isSubmitting, submitForm } = useFormikContext()
  // An `onPress` from the caller replaces the submit. `disabled` comes after the caller's props,
  // so a running submit closes the button regardless.
  return (
    <Button onPress={() => void submitForm()} {...props} disabled={disabled || isSubmitting}>
      {isSubmitting ? (submittingLabel ?? texts.submitting) : (label ?? texts.submit)}
    </Button>
  )
}
