import { useOneAtATime } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { useState } from 'react'
import type { TextInputProps } from 'react-native'
import { PasswordInputField } from '../PasswordInputField'
import { TextInputField } from '../TextInputField'
import { DialogChoice, type DialogChoiceProps } from './DialogChoice'
import { DialogLayout, useDialogCheckbox, type DialogBaseProps } from './DialogLayout'

export interface PromptDialogBaseProps
  extends DialogBaseProps, Pick<DialogChoiceProps, 'confirmType' | 'confirmText' | 'cancelText'> {
  type?: 'text' | 'password'
  defaultInputValue?: string
  inputLabel?: string
  /** Laid over the dialog's own. */
  textInputProps?: TextInputProps
  /** May return the promise of its request: until that has ended, a further press does nothing. */
  onConfirm: (value: string) => unknown
}

/** Asks for one line of text. */
export function PromptDialogBase({
  type = 'text',
  defaultInputValue = '',
  inputLabel,
  textInputProps,
  confirmType,
  confirmText,
  cancelText,
  onConfirm,
  ...props
}: PromptDialogBaseProps) {
  const { spacing } = useTheme()
  const [typed, setTyped] = useState<string>()
  // Not a copy of the default: after a new name was confirmed, the old one would stand there again.
  const value = typed ?? defaultInputValue
  const reset = () => setTyped(undefined)
  const { dismiss, ...checkbox } = useDialogCheckbox(props)
  const submit = useOneAtATime(props.visible, (reportTick?: () => void) => {
    reset()
    const request = onConfirm(value)
    reportTick?.()
    return request
  })
  const cancel = () => {
    reset()
    dismiss()
  }

  const Field = type === 'password' ? PasswordInputField : TextInputField
  return (
    <DialogLayout {...props} checkbox={{ ...checkbox, dismiss: cancel }}>
      <Field
        label={inputLabel}
        textInputProps={{
          value,
          onChangeText: setTyped,
          autoFocus: type === 'password',
          returnKeyType: 'done',
          onSubmitEditing: () => submit(),
          ...textInputProps,
        }}
        style={{ marginBottom: spacing.lg }}
      />
      <DialogChoice
        confirmType={confirmType}
        confirmText={confirmText}
        cancelText={cancelText}
        onConfirm={() => submit(checkbox.report)}
        onCancel={cancel}
      />
    </DialogLayout>
  )
}
