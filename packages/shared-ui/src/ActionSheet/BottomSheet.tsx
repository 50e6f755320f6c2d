import { useLayout } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import type { ComponentType } from 'react'
import { Platform } from 'react-native'
import type { ModalProps } from '../Platform'
import type { ActionSheetBaseProps } from './ActionSheetBase'

interface BottomSheetProps extends ActionSheetBaseProps {
  Modal: ComponentType<ModalProps>
  ActionSheet: ComponentType<ActionSheetBaseProps>
  isOpen: boolean
}

/** The sheet at the foot of the window. Like a dialog it holds the keyboard and screen readers while it is open. */
export function BottomSheet({ Modal, ActionSheet, isOpen, ...sheet }: BottomSheetProps) {
  const { shadows } = useTheme()
  const { layout, onLayout } = useLayout()

  const close = () => sheet.onCancel(sheet.targetId)
  // In the browser the sheet fades in where it stands.
  const height = Platform.OS === 'web' ? 0 : (layout?.height ?? 500)
  return (
    <Modal
      visible={isOpen}
      onBackdropPress={close}
      onBackButtonPress={close}
      animation={{ from: { opacity: 0, translateY: height }, to: { opacity: 1, translateY: 0 } }}
      aria-label={sheet.description}
      style={{ justifyContent: 'flex-end' }}
    >
      <ActionSheet
        {...sheet}
        key={sheet.targetId}
        onLayout={onLayout}
        containerStyle={[{ width: '100%' }, Platform.OS === 'web' ? shadows.shadowFixedBottom : shadows.lg]}
        style={{ width: '100%', maxWidth: '100%' }}
      />
    </Modal>
  )
}
