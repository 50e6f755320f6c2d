import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

/** The form's buttons, at the far edge. */
export const FormActions = ({ children, style }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View style={[{ alignItems: 'flex-end' }, style]}>{children}</View>
)
