import { useTheme } from '@habitra/tokens'
import { shadowToBoxShadow } from '@habitra/utils'
import { View, type ViewProps } from 'react-native'

interface CardProps extends ViewProps {
  /** The children stand side by side. */
  horizontal?: boolean
  color?: string
  variation?: 'shadow' | 'border' | 'flat'
  borderColor?: string
}

/** A rounded surface that holds what belongs together. */
export function Card({ horizontal, color, variation = 'shadow', borderColor, style, ...props }: CardProps) {
  const { colors, rounding, shadows } = useTheme()
  return (
    <View
      {...props}
      style={[
        {
          flexDirection: horizontal ? 'row' : 'column',
          backgroundColor: color ?? colors.backgroundSecondary,
          borderRadius: rounding.raisedSurface,
          overflow: 'hidden',
        },
        variation === 'border' && { borderWidth: 1, borderColor: borderColor ?? colors.borderLow },
        // With its content clipped, an iPhone shows no shadow of the other kind.
        variation === 'shadow' && { boxShadow: shadowToBoxShadow(shadows.card) },
        style,
      ]}
    />
  )
}
