import { PressableOpacity, Typography, type TypographyProps } from '@habitra/native-ui'
import type { PressableProps } from 'react-native'

interface LinkProps extends Omit<PressableProps, 'children' | 'role'> {
  children: string
  textProps?: Omit<TypographyProps, 'weight' | 'font'>
}

/** A line of text that can be pressed. */
export const Link = ({ children, textProps, ...props }: LinkProps) => (
  <PressableOpacity {...props} role="link" style={{ alignSelf: 'flex-start' }}>
    <Typography color="link" style={{ textDecorationLine: 'underline' }} {...textProps} weight="semibold">
      {children}
    </Typography>
  </PressableOpacity>
)
