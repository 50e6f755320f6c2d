import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Typography } from '../Typography'

interface CardFlatListHeaderProps {
  title?: string
  subtitle?: string
  style?: StyleProp<ViewStyle>
}

export function CardFlatListHeader({ title, subtitle, style }: CardFlatListHeaderProps) {
  const { spacing } = useTheme()
  return (
    <View style={style}>
      {title && (
        <Typography
          variation="semibold.title.two"
          style={{ paddingTop: spacing.xs, paddingBottom: subtitle ? spacing.xs : spacing.md }}
        >
          {title}
        </Typography>
      )}
      {subtitle && (
        <Typography style={{ fontSize: 20, lineHeight: 24, paddingBottom: spacing.md }}>{subtitle}</Typography>
      )}
    </View>
  )
}
