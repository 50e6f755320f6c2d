import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'
import { useKitTexts } from '../kitTexts'
import { useDialogWidth } from './Dialog'
import { DialogAction, type DialogActionType } from './DialogContent'

export interface DialogChoiceProps {
  confirmType?: DialogActionType
  confirmText?: string
  cancelText?: string
  /** Of both buttons. */
  disabled?: boolean
  isLoading?: boolean
  onConfirm: () => void
  onCancel: () => void
}

/** To go on or not: the way on stands above the way back, or to its right where there is room. */
export function DialogChoice({
  confirmType = 'primary',
  confirmText,
  cancelText,
  disabled,
  isLoading,
  onConfirm,
  onCancel,
}: DialogChoiceProps) {
  const { spacing } = useTheme()
  const { confirm, cancel } = useKitTexts()
  const { isSmall } = useDialogWidth()
  const share = isSmall ? undefined : { flex: 1 }
  return (
    <View style={isSmall ? { gap: spacing.lg } : { flexDirection: 'row-reverse' }}>
      <DialogAction
        text={confirmText ?? confirm}
        type={confirmType}
        onPress={onConfirm}
        disabled={disabled || isLoading}
        isLoading={isLoading}
        style={share}
      />
      <DialogAction text={cancelText ?? cancel} type="cancel" onPress={onCancel} disabled={disabled} style={share} />
    </View>
  )
}
