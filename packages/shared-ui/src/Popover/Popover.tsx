import { usePressEsc, useWindowDimensionsQuery } from '@habitra/hooks'
import type { ComponentType, RefObject } from 'react'
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useKitTexts } from '../kitTexts'
import {
  useFocusLockComponent,
  useModalComponent,
  usePositionAwarePortalComponent,
  type ModalProps,
  type PositionAwarePortalProps,
} from '../Platform'
import { Pressable } from '../PressableOpacity'

/** What isn't named here goes to a phone's modal layer; a browser takes the texts for screen readers only. */
export interface PopoverProps extends Omit<ModalProps, 'onBackdropPress' | 'backgroundColor' | 'style'> {
  /** The resident wants the popover gone; hiding it is up to the caller. */
  onClose?: () => void
  /** What the popover stands beside in a wide browser window, if the app has a panel for that. */
  targetRef?: RefObject<unknown>
  placement?: string
  offset?: PositionAwarePortalProps['offset']
  backdropStyle?: StyleProp<ViewStyle & { backgroundColor?: string }>
}

/**
 * Shows what a control opens: beside the control where there is a panel for that, else as a sheet at the foot of the
 * window. As a rule it holds one `PopoverPanel`.
 */
export function Popover({ targetRef, placement, offset, ...props }: PopoverProps) {
  const { small: isNarrow } = useWindowDimensionsQuery()
  const Portal = usePositionAwarePortalComponent()
  const FocusLock = useFocusLockComponent()
  const Modal = useModalComponent()
  if (Platform.OS === 'web' && !isNarrow && Portal && FocusLock && targetRef)
    return <Panel {...props} {...{ targetRef, placement, offset, Portal, FocusLock }} />
  return Modal ? <Sheet {...props} {...{ Modal, isNarrow }} /> : null
}

interface PanelProps extends PopoverProps {
  targetRef: RefObject<unknown>
  Portal: ComponentType<PositionAwarePortalProps>
  FocusLock: NonNullable<ReturnType<typeof useFocusLockComponent>>
}

function Panel({
  visible,
  onClose = () => {},
  placement = 'bottom-start',
  offset = { skidding: 0, distance: 4 },
  targetRef,
  backdropStyle,
  children,
  Portal,
  FocusLock,
  ...props
}: PanelProps) {
  const { close } = useKitTexts()
  usePressEsc(visible, onClose)
  const position = { targetRef, placement, offset }
  return (
    <Portal {...position} {...{ visible, onClose, backdropStyle }} backdrop scrollLockOnVisible>
      {visible && (
        <FocusLock>
          <View role="dialog" aria-modal {...getNaming(props)}>
            {children}
            <Pressable role="button" aria-label={close} tabIndex={-1} onPress={onClose} style={styles.unseen} />
          </View>
        </FocusLock>
      )}
    </Portal>
  )
}

interface SheetProps extends PopoverProps {
  Modal: ComponentType<ModalProps>
  isNarrow: boolean
}

function Sheet({ visible, onClose, backdropStyle, children, Modal, isNarrow, ...props }: SheetProps) {
  const { close } = useKitTexts()
  const isPhone = Platform.OS !== 'web'
  const settings = isPhone
    ? { backgroundColor: StyleSheet.flatten(backdropStyle)?.backgroundColor, ...props }
    : getNaming(props)
  return (
    <Modal
      visible={visible}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      {...settings}
      style={[styles.window, isNarrow ? styles.narrow : styles.wide]}
    >
      <View style={styles.sheet}>{(isPhone || visible) && children}</View>
      {/* Comes second, so that the keyboard begins in the sheet. There Escape closes it. */}
      <Pressable role="button" aria-label={close} tabIndex={-1} onPress={onClose} style={styles.outside} />
    </Modal>
  )
}

/** What a screen reader calls the popover. */
const getNaming = ({
  'aria-label': label,
  'aria-labelledby': labelledBy,
  'aria-describedby': describedBy,
}: Partial<ModalProps>) => ({
  'aria-label': label,
  'aria-labelledby': labelledBy,
  'aria-describedby': describedBy,
})

const styles = StyleSheet.create({
  window: { flexDirection: 'column-reverse', justifyContent: 'flex-start' },
  narrow: { alignItems: 'stretch' },
  wide: { paddingBottom: 16 },
  sheet: { flexShrink: 1 },
  /** Above a high sheet, too, there is a way out. */
  outside: { alignSelf: 'stretch', flexGrow: 1, minHeight: 48 },
  /** For screen readers only: a click beside the panel and Escape close it, too. */
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
})
