/*
 * Draws a one-line, upper-case text on a bordered pill. The status gives one colour, which fills
 * the pill or, when outlined, colours just border and text. The size names select a fixed height
 * from a table, and the largest one also enlarges the text.
 */
import { useTheme } from '@habitra/tokens'
import { View, type ViewProps } from 'react-native'
import { useStatusColor, type StatusKind } from '../StatusBanner/status'
import { Text } from '../Text'

export interface StatusBadgeProps extends Omit<ViewProps, 'children'> {
  children: string | number
  status?: StatusKind
  variation?: 'default' | 'outlined'
  size?: keyof typeof heights
  /** An older size name; wins over `size`. */
  legacySize?: keyof typeof legacySizes
}

/** A short word on a pill in the colour of its status. */
export function StatusBadge({
  children,
  status = 'default',
  variation = 'default',
  size,
  legacySize,
  style,
  ...props
}: StatusBadgeProps) {
  const { colors, colorByMode, fonts, isLightMode, rounding, spacing } = useTheme()
  const color = useStatusColor()(status)
  const isOutlined = variation === 'outlined'
  // An outlined badge has no fill, so its text takes the status colour. A warning in light mode
  // overrides this with `warning900` in both variations.
  const onSurface = isOutlined ? color : colorByMode('white', 'gray800')
  // `title3`, for example, becomes 'semibold.title.three' and so a height of 28. With neither size
  // given, no height is set and the text decides it.
  const effectiveSize = legacySize ? legacySizes[legacySize] : size
  return (
    <View
      {...props}
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          height: effectiveSize && heights[effectiveSize],
          paddingHorizontal: spacing.sm,
          borderWidth: 1,
          borderRadius: rounding.md,
          borderColor: color,
          backgroundColor: isOutlined ? undefined : color,
        },
        style,
      ]}
    >
      <Text
        numberOfLines={1}
        style={[
          { fontSize: 12, lineHeight: 16, letterSpacing: 0.25 },
          effectiveSize === 'semibold.title.one' && { fontSize: 14, lineHeight: 20 },
          fonts.semibold,
          { color: status === 'warning' && isLightMode ? colors.warning900 : onSurface },
        ]}
      >
        {String(children).toUpperCase()}
      </Text>
    </View>
  )
}

const heights = {
  'semibold.title.one': 36,
  'semibold.title.two': 32,
  'semibold.title.three': 28,
  'semibold.title.four': 20,
  'semibold.title.five': 16,
}

/**
 * `as const` keeps the values as literal types; as plain strings they could not index `heights`.
 */
const legacySizes = {
  title: 'semibold.title.one',
  title2: 'semibold.title.two',
  title3: 'semibold.title.three',
  title4: 'semibold.title.four',
  title5: 'semibold.title.five',
} as const
