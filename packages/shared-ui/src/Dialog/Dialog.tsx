import { dimensionQueries } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import type { ComponentType, ReactNode } from 'react'
import { Platform, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import { useModalComponent, type ModalProps } from '../Platform'

export interface DialogProps {
  visible: boolean
  /** The resident wants the dialog gone; hiding it is up to the caller. */
  onClose: () => void
  /** As a rule one `DialogContent`. */
  children?: ReactNode
  backdropOpacity?: number
  avoidKeyboard?: boolean
  /** In the browser. On phones the back button and a press beside the dialog always close it. */
  closeOnEsc?: boolean
  closeOnOutsidePress?: boolean
  /** The ids of the texts that name and describe the dialog to screen readers. */
  titleID?: string
  descriptionID?: string
  testID?: string
  /** Of the layer that the dialog stands on. */
  style?: StyleProp<ViewStyle>
  /** Of the box around the content. */
  containerStyle?: StyleProp<ViewStyle>
}

/** Between a dialog and the edges of the window. */
const MARGIN = 16

/** How wide a dialog gets. */
export function useDialogWidth() {
  const window = useWindowDimensions()
  const isSmall = dimensionQueries.isSmall(window)
  return { isSmall, width: Math.min(isSmall ? 328 : 600, window.width - 2 * MARGIN) }
}

/** Shows its content in the middle of the window, above everything else. */
export function Dialog(props: DialogProps) {
  const Modal = useModalComponent()
  return Modal ? <ModalDialog {...props} Modal={Modal} /> : null
}

function ModalDialog({
  Modal,
  visible,
  onClose,
  children,
  backdropOpacity,
  avoidKeyboard = true,
  closeOnEsc = true,
  closeOnOutsidePress = true,
  titleID,
  descriptionID,
  testID,
  style,
  containerStyle,
}: DialogProps & { Modal: ComponentType<ModalProps> }) {
  const { shadows } = useTheme()
  const { width } = useDialogWidth()
  const isPhone = Platform.OS !== 'web'
  return (
    <Modal
      visible={visible}
      onBackButtonPress={isPhone || closeOnEsc ? onClose : undefined}
      onBackdropPress={isPhone || closeOnOutsidePress ? onClose : undefined}
      backdropOpacity={backdropOpacity}
      avoidKeyboard={avoidKeyboard}
      aria-labelledby={titleID}
      aria-describedby={descriptionID}
      testID={testID}
      style={[{ padding: MARGIN }, style]}
    >
      <View style={[{ maxWidth: width, flexShrink: 1 }, shadows.dialog, containerStyle]}>{children}</View>
    </Modal>
  )
}
