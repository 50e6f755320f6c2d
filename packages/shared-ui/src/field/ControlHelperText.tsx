import type { ViewStyle } from 'react-native'
import { TextInputFieldHelperText } from './TextInputFieldHelperText'

interface ControlHelperTextProps {
  id?: string
  children?: string
  color?: string
}

/**
 * The line below a small control; unlike a text field's it takes no room when there is nothing to say. It is there all the
 * same: screen readers miss a message that comes together with its line.
 */
export const ControlHelperText = (props: ControlHelperTextProps) => (
  <TextInputFieldHelperText {...props} style={props.children ? line : noLine} />
)

const line: ViewStyle = { marginTop: -8, marginBottom: 4 }
const noLine: ViewStyle = { position: 'absolute', minHeight: 0 }
