import { useIsFormSubmitting, useSubmitForm } from '@habitra/forms'
import { Check } from '@habitra/icons'
import { a11y } from '../../utils/strings'
import { useHeaderRightButton, type HeaderButtonProps } from '../HeaderOptions'

/**
 * Puts the button that submits the form around the caller into the screen's header. With `waitFor` the form stays open until
 * that has come: it belongs to what is sent.
 */
export function useHeaderRightSubmit(props?: Partial<HeaderButtonProps>, waitFor?: () => Promise<unknown>) {
  const disabled = useIsFormSubmitting()
  const submit = useSubmitForm()
  const onPress = waitFor ? () => waitFor().then(() => submit()) : submit
  const label = a11y.localeStrings.header_right_submit_a11y_label
  useHeaderRightButton({ 'aria-label': label, accessibilityHint: label, ...props, icon: Check, disabled, onPress })
}
