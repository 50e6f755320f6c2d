import { Typography, type ListItemTouchableProps } from '@habitra/native-ui'
import { common } from '../../utils/strings'

interface RightSwipeActionsOptions {
  onPress: () => void
  backgroundColor: string
  /** A screen reader has the gestures for itself: there is nothing to uncover then. */
  screenReaderEnabled?: boolean
}

/** What a swipe uncovers at the end of a row, as `swipeRightActions`: the button that removes it. */
export const rightSwipeActions = ({
  onPress,
  backgroundColor,
  screenReaderEnabled = false,
}: RightSwipeActionsOptions): ListItemTouchableProps['swipeRightActions'] =>
  screenReaderEnabled ? undefined : () => [{ content: <DeleteLabel />, onPress, style: { backgroundColor } }]

export const DeleteLabel = () => (
  <Typography variation="semibold.body.small" color="textPrimaryInverse">
    {common.localeStrings.delete}
  </Typography>
)
