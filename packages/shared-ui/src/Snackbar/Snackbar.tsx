import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { TextActions, type TextAction } from '../StatusBanner/TextActions'
import { Text } from '../Text'

export interface SnackbarProps {
  title?: string
  actions?: readonly TextAction[]
  style?: StyleProp<ViewStyle>
}

/** A dark strip with a line of text; it neither comes nor goes by itself. */
export function Snackbar({ title, actions = [], style }: SnackbarProps) {
  const { colorByMode, rounding, spacing } = useTheme()
  const color = colorByMode('gray050', 'gray900')
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          flexWrap: 'wrap',
          alignItems: 'center',
          rowGap: spacing.xs,
          paddingVertical: spacing.lg,
          paddingHorizontal: spacing.md,
          borderRadius: rounding.md,
          backgroundColor: colorByMode('gray800', 'gray050'),
        },
        style,
      ]}
    >
      {title && <Text style={{ color, flexShrink: 1 }}>{title}</Text>}
      {actions.length > 0 && <TextActions actions={actions} color={color} spacing={spacing.sm} />}
    </View>
  )
}
