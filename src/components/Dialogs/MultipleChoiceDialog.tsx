import {
  DialogAction,
  DialogDescription,
  Typography,
  useTheme,
  type DialogActionProps,
  type DialogProps,
} from '@habitra/native-ui'
import { useId, type ReactNode } from 'react'
import { View } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting'
import { common } from '../../utils/strings'
import { BlankDialog } from './BlankDialog'

/** A button. Its press closes the dialog only if `onPress` does. */
export type Choice = Pick<DialogActionProps, 'text' | 'onPress' | 'type'>

export interface MultipleChoiceDialogProps extends Pick<
  DialogProps,
  'visible' | 'onClose' | 'titleID' | 'closeOnOutsidePress'
> {
  title: string
  description?: ReactNode
  /** What screen readers say in its place, where they would read a code as a number. */
  descriptionLabel?: string
  choices: readonly Choice[]
  showCancel?: boolean
  cancelText?: string
  /** `onClose` when absent. */
  onCancel?: () => void
}

/** Asks a question that has several answers. */
export function MultipleChoiceDialog({
  title,
  description,
  descriptionLabel,
  choices,
  showCancel = false,
  cancelText = common.localeStrings.cancel.toUpperCase(),
  onClose,
  onCancel = onClose,
  titleID,
  ...props
}: MultipleChoiceDialogProps) {
  const { spacing } = useTheme()
  const ownID = useId()
  const id = titleID ?? ownID
  const action = { marginTop: spacing.md }
  return (
    <BlankDialog {...props} onClose={onClose} titleID={id}>
      <Typography
        id={id}
        variation="semibold.title.four"
        aria-level={2} // Like any dialog's title.
        style={{ marginTop: spacing.md, paddingHorizontal: spacing.md, textAlign: 'center' }}
      >
        {title}
      </Typography>
      <View style={{ paddingVertical: spacing.md, paddingHorizontal: spacing.xxl }}>
        <crashReporting.Masked>
          <DialogDescription
            role={descriptionLabel ? 'img' : undefined}
            aria-label={descriptionLabel}
            style={{ marginTop: 0, marginBottom: spacing.md }}
          >
            {description}
          </DialogDescription>
        </crashReporting.Masked>
        {choices.map((choice) => (
          <DialogAction key={choice.text} {...choice} style={action} />
        ))}
        {showCancel && <DialogAction type="cancel" text={cancelText} onPress={() => onCancel()} style={action} />}
      </View>
    </BlankDialog>
  )
}
