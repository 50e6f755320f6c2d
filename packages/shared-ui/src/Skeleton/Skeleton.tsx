import { dotNotationToStyles, useTheme, type TextVariation } from '@habitra/tokens'
import type { DimensionValue, ViewStyle } from 'react-native'
import { backwardsCompatibleTypeMap, type TextTypeName } from '../Text'
import { AnimatedPlaceholder, type AnimatedPlaceholderProps } from './AnimatedPlaceholder'

interface SkeletonProps extends Omit<AnimatedPlaceholderProps, 'children'> {
  width?: DimensionValue
  height?: DimensionValue
  circle?: boolean
  /** Makes the shape one line of that text, whatever `height` says. */
  textVariation?: TextVariation
  /** An older name; wins over `textVariation`. */
  textType?: TextTypeName
}

/** Stands for content that loads: a box, a circle or a line of text. */
export function Skeleton({ width, height, circle, textVariation, textType, style, ...props }: SkeletonProps) {
  const { colors, text } = useTheme()
  const variation = textType ? backwardsCompatibleTypeMap[textType] : textVariation
  const shape: ViewStyle = {
    width,
    // A line of text that isn't there yet is no wider than the page, either.
    maxWidth: '100%',
    height: circle ? width || height : height,
    borderRadius: circle && typeof width === 'number' ? width / 2 : undefined,
    backgroundColor: colors.skeletonPrimary,
  }
  const line = variation && getLineShape(dotNotationToStyles(variation, text))
  return <AnimatedPlaceholder {...props} style={[shape, line, style]} />
}

/** As high as the letters, where the letters would stand. Like them it gives way to what stands beside it. */
const getLineShape = (style?: { fontSize: number; lineHeight: number }): ViewStyle | undefined =>
  style && { height: style.fontSize, marginVertical: (style.lineHeight - style.fontSize) / 2, flexShrink: 1 }
