import { Platform, type StyleProp, type TextStyle } from 'react-native'
import { Text } from '../Text'

export interface LetterSpacingProps {
  children: string
  /** Between the letters. */
  amount?: number
  style?: StyleProp<TextStyle>
}

export const LetterSpacing = ({ children, amount, style }: LetterSpacingProps) => (
  <Text style={[{ letterSpacing: amount }, style]}>
    {Platform.OS === 'ios' ? <WithoutTrailingSpace>{children}</WithoutTrailingSpace> : children}
  </Text>
)

/** An iPhone adds the space after the last letter, too, which pushes a centred text aside. */
const WithoutTrailingSpace = ({ children }: { children: string }) => {
  const letters = [...children]
  return (
    <>
      {letters.slice(0, -1).join('')}
      <Text style={{ letterSpacing: 0 }}>{letters.at(-1)}</Text>
    </>
  )
}
