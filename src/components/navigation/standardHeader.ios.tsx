import { BackButton } from '../HeaderOptions'
import type { StackOptions } from './options'

/** An iPhone draws its own header, with the app's chevron, but no way back on the first screen of a sheet. */
export const standardHeader: StackOptions = {
  headerBackImageSource: require('../../assets/images/back.png'),
  headerLeft: (props) => (props.canGoBack ? <BackButton {...props} /> : null),
}
