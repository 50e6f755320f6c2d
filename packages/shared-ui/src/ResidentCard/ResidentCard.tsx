import { ChevronRight } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Box } from '../Box'
import { useKitTexts } from '../kitTexts'
import { PressableOpacity } from '../PressableOpacity'
import { HStack } from '../Stack'
import { Typography } from '../Typography'

export interface ResidentCardProps {
  item: { name: string; status: string; email?: string | null; phone?: string | null }
  onPress?: () => void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

const statusColors: Partial<Record<string, 'successPrimary' | 'warningPrimary'>> = {
  'Moved in': 'successPrimary',
  'Not moved in': 'warningPrimary',
}

/** Who lives here, and how to reach them. */
export function ResidentCard({ item, onPress, disabled, style }: ResidentCardProps) {
  const { colors, colorByMode, rounding, spacing } = useTheme()
  const texts = useKitTexts()
  const statusColor = statusColors[item.status]
  const line = { fontSize: 16, lineHeight: 22 }
  const faint = colorByMode('gray600', 'gray300')

  const card = (
    <Box style={style}>
      <HStack align="center" spacing={spacing.xs} style={{ minHeight: 40 }}>
        <View style={[statusBar, { borderRadius: rounding.sm, backgroundColor: colors[statusColor ?? 'gray400'] }]} />
        <Typography weight="semibold" style={{ flex: 1, fontSize: 21, lineHeight: 28 }}>
          {item.name}
        </Typography>
        <ChevronRight color={colors.primary} />
      </HStack>
      <HStack spacing={spacing.sm} style={{ marginTop: spacing.xxs }}>
        <Typography weight="semibold" color={statusColor} style={line}>
          {item.status.toUpperCase()}
        </Typography>
        <Typography style={[line, { color: faint }]}>{texts.currentResident}</Typography>
      </HStack>
      <View style={{ marginTop: spacing.sm }}>
        {[item.email || texts.noEmail, item.phone || texts.noPhone].map((text) => (
          <Typography key={text} weight="semibold" style={[line, { color: faint }]}>
            {text}
          </Typography>
        ))}
      </View>
    </Box>
  )
  if (!onPress) return card
  return (
    <PressableOpacity role="button" disabled={disabled} onPress={() => onPress()}>
      {card}
    </PressableOpacity>
  )
}

/** Beside the content, inside the card's edge. */
export const statusBar: ViewStyle = { position: 'absolute', left: -12, top: 0, width: 4, height: 40 }
