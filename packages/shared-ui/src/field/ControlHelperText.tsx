import { TextInputFieldHelperText } from './TextInputFieldHelperText'

interface ControlHelperTextProps {
  id?: string
  children?: string
  color?: string
}

/** The line below a small control; unlike a text field's it takes no room when there is nothing to say. */
export const ControlHelperText = ({ children, ...props }: ControlHelperTextProps) =>
  children ? (
    <TextInputFieldHelperText {...props} style={{ marginTop: -8, marginBottom: 4 }}>
      {children}
    </TextInputFieldHelperText>
  ) : null
