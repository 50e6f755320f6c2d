import { useTheme } from '@habitra/native-ui'
import { createContext, useContext, useId, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Modal } from '../Modal'

export interface PopoverProps {
  visible: boolean
  /** The resident wants the layer gone; hiding it is up to the caller. */
  onClose: () => void
  children?: ReactNode
  avoidKeyboard?: boolean
  /** Shows the content in the middle instead of at the foot of the window. */
  dialogMode?: boolean
  style?: StyleProp<ViewStyle>
  /** What a screen reader calls the layer, unless a text in it has the id of `usePopoverTitleID`. */
  'aria-label'?: string
  /** The id of what a screen reader reads out when the layer opens. */
  'aria-describedby'?: string
}

const TitleIDContext = createContext<string | undefined>(undefined)

/** The id for the text that names the popover around the caller. */
export const usePopoverTitleID = () => useContext(TitleIDContext)

/** A layer over the whole screen, with its content at the foot. */
export function Popover({
  visible,
  onClose,
  children,
  avoidKeyboard,
  dialogMode = false,
  style,
  'aria-label': label,
  'aria-describedby': textID,
}: PopoverProps) {
  const { colorByMode } = useTheme()
  const { top } = useSafeAreaInsets()
  const titleID = useId()
  return (
    <Modal
      visible={visible}
      avoidKeyboard={avoidKeyboard}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      lightBlurType="xlight"
      // The content has no surface of its own, so texts below mustn't show through.
      modal
      backgroundColor={colorByMode('white', 'gray925')}
      aria-label={label}
      aria-labelledby={label ? undefined : titleID}
      aria-describedby={textID}
      style={[{ width: '100%', height: '100%', paddingTop: top }, !dialogMode && { justifyContent: 'flex-end' }, style]}
    >
      <View pointerEvents="box-none" style={{ width: '100%', flexShrink: 1 }}>
        <TitleIDContext value={titleID}>{children}</TitleIDContext>
      </View>
    </Modal>
  )
}
