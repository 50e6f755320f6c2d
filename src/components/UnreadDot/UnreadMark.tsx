import { NamedPicture } from '@habitra/native-ui'
import { a11y } from '../../utils/strings'
import { UnreadDot } from './UnreadDot'

/** The dot behind a title, which screen readers say, too. */
export const UnreadMark = () => (
  <NamedPicture aria-label={a11y.localeStrings.unread_a11y_label}>
    <UnreadDot withAbsolutePosition={false} />
  </NamedPicture>
)
