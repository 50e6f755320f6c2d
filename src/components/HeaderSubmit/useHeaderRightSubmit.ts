import { useIsFormSubmitting, useSubmitForm } from '@habitra/forms'
import { Check } from '@habitra/icons'
import { a11y } from '../../utils/strings'
import { useHeaderRightButton, type HeaderButtonProps } from '../HeaderOptions'

/** Puts the button that submits the form around the caller into the screen's header. */
export function useHeaderRightSubmit(props?: Partial<HeaderButtonProps>) {
  const disabled = useIsFormSubmitting()
  const onPress = useSubmitForm()
  const label = a11y.localeStrings.header_right_submit_a11y_label
  useHeaderRightButton({ 'aria-label': label, accessibilityHint: label, ...props, icon: Check, disabled, onPress })
}
