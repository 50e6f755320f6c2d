/*
 * Asks whether a code is to have 4 or 6 digits and hands the chosen number to onChoose, leaving
 * title and description to the caller.
 */
import { MultipleChoiceDialog } from '../../../components/Dialogs'
import { common } from '../../../utils/strings'
import { localeStrings } from './strings'

interface CodeLengthDialogProps {
  visible: boolean
  onClose: () => void
  title: string
  description: string
  onChoose: (digits: number) => void
}

export const CodeLengthDialog = ({ onChoose, ...props }: CodeLengthDialogProps) => (
  <MultipleChoiceDialog
    {...props}
    choices={[4, 6].map((digits) => ({
      text: localeStrings.formatString(localeStrings.number_digit_label, digits),
      // Calls onChoose alone and not onClose, so both screens that use the dialog close it in
      // their own handler.
      onPress: () => onChoose(digits),
    }))}
    showCancel
    cancelText={common.localeStrings.cancel}
  />
)
