import type { IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'
import { Button, type ButtonProps } from '../Button'
import { getChipColors, type ChipColor, type ChipVariation } from '../Chip'
import { VStack, type StackProps } from '../Stack'

type TimelineStackProps = Pick<StackProps, 'children' | 'style'>

/** Dates, items, badges and connectors, in the order in which they are given. */
export const TimelineContainer = ({ children, style }: TimelineStackProps) => <VStack style={style}>{children}</VStack>

/** What belongs to one date. */
export const TimelineItems = TimelineContainer

export interface TimelineBadgeProps {
  icon?: IconComponent
  variation?: ChipVariation
  color?: ChipColor
}

export function TimelineBadge({ icon: Icon, variation = 'muted', color = 'primary' }: TimelineBadgeProps) {
  const { colors } = useTheme()
  const { backgroundColor, iconColor } = getChipColors({ variation, color, disabled: false, colors })
  return (
    <View
      style={{
        width: 32,
        height: 32,
        borderRadius: 16,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor,
      }}
    >
      {Icon && <Icon size={20} color={iconColor ?? colors.primary} />}
    </View>
  )
}

export interface TimelineConnectorProps {
  color?: string
  height?: number
  width?: number
}

/** The bar between two items. */
export function TimelineConnector({ color, height, width }: TimelineConnectorProps) {
  const { colorByMode } = useTheme()
  const backgroundColor = color || colorByMode('gray100', 'gray800')
  return (
    <View style={{ alignItems: 'center' }}>
      <View style={{ width: width || 4, height: height || 32, backgroundColor }} />
    </View>
  )
}

export const TimelineButton = ({ children, onPress, style }: Pick<ButtonProps, 'children' | 'onPress' | 'style'>) => (
  <Button variation="muted" size="small" onPress={onPress} style={style}>
    {children}
  </Button>
)
