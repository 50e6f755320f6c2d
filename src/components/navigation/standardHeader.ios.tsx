import { BackButton } from '../HeaderOptions'
import type { StackOptions } from './options'

/** An iPhone draws its own header, which has no way back on the first screen of a sheet. */
export const standardHeader: StackOptions = {
  // The system's glass discs: the terms and the tour would have an empty one.
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
  headerLeft: (props) => (props.canGoBack ? <BackButton {...props} /> : null),
}
