import { ScrollView, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native'
import { DialogContent, withoutRing } from './DialogContent'

interface ScrollingDialogContentProps extends Pick<ScrollViewProps, 'children' | 'contentContainerStyle'> {
  /** Of the surface. What keeps the content from its edges belongs to the `contentContainerStyle`. */
  style?: StyleProp<ViewStyle>
}

/** For a dialog that may be higher than its room: in a low window, or above the keyboard. */
export const ScrollingDialogContent = ({ style, ...props }: ScrollingDialogContentProps) => (
  <DialogContent style={[{ flexShrink: 1 }, style]}>
    <ScrollView {...props} keyboardShouldPersistTaps="handled" style={[{ flexGrow: 0 }, withoutRing]} />
  </DialogContent>
)
