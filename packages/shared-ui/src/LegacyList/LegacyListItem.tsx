import { useTheme } from '@habitra/tokens'
import { isValidElement, type PropsWithChildren, type ReactElement } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useOwnTexts } from '../kitTexts'
import { plainText, Text } from '../Text'
import { useRowLook } from './useRowLook'

export interface LegacyListItemProps extends PropsWithChildren {
  item?: { label?: string | ReactElement; value?: string | number | ReactElement | null }
  size?: 'large' | 'small'
  /** Of the value. */
  numberOfLines?: number
  style?: StyleProp<ViewStyle>
}

/** A value below what it is called; the children stand beside both. */
export function LegacyListItem({ item, size = 'large', numberOfLines, style, children }: LegacyListItemProps) {
  const { colors, spacing } = useTheme()
  const { row, muted, largeText } = useRowLook()
  const texts = useOwnTexts({ noValue: 'N/A' }, { noValue: 'N/D' })
  if (!item) return null
  const { label, value } = item
  const isLarge = size === 'large'
  return (
    <View style={[row, style]}>
      <View style={{ flex: 1 }}>
        {isValidElement(label)
          ? label
          : label && (
              <Text {...plainText} type={isLarge ? 'title4' : 'title5'} style={{ color: colors.primary }}>
                {label}
              </Text>
            )}
        {isValidElement(value) ? (
          value
        ) : (
          <Text
            type="bodyLarge"
            numberOfLines={numberOfLines}
            style={[isLarge && largeText, !value && { color: muted }]}
          >
            {value || texts.noValue}
          </Text>
        )}
      </View>
      {children && <View style={{ flexShrink: 0, marginLeft: spacing.xs }}>{children}</View>}
    </View>
  )
}
