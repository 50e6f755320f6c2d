import { useTheme } from '@habitra/native-ui'
import { Children, type PropsWithChildren } from 'react'
import { View } from 'react-native'

/** Details side by side, in columns of one width: a long one moves all that stand in the rows below. */
export function DetailRow({ children }: PropsWithChildren) {
  const { spacing } = useTheme()
  return (
    <View style={{ flexDirection: 'row', gap: spacing.md }}>
      {Children.map(children, (detail) => (
        <View style={{ flex: 1 }}>{detail}</View>
      ))}
    </View>
  )
}
