import { plainText, Typography, type ListItemTouchableProps } from '@habitra/native-ui'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'

interface RightSwipeActionsOptions {
  /** What is removed: the browser's keyboard comes to the button before it comes to the row. */
  subject: string
  onPress: () => void
  backgroundColor: string
  /** A screen reader has the gestures for itself: there is nothing to uncover then. */
  screenReaderEnabled?: boolean
}

/** What a swipe uncovers at the end of a row, as `swipeRightActions`: the button that removes it. */
export const rightSwipeActions = ({
  subject,
  onPress,
  backgroundColor,
  screenReaderEnabled = false,
}: RightSwipeActionsOptions): ListItemTouchableProps['swipeRightActions'] =>
  screenReaderEnabled
    ? undefined
    : () => [{ content: <DeleteLabel />, label: getDeleteLabel(subject), onPress, style: { backgroundColor } }]

export const getDeleteLabel = (subject: string) =>
  common.localeStrings.formatString(localeStrings.delete_subject, subject)

export const DeleteLabel = () => (
  <Typography {...plainText} variation="semibold.title.six" color="buttonTextDestructive">
    {common.localeStrings.delete}
  </Typography>
)
