import { useTheme } from '@habitra/tokens'
import type { StyleProp, ViewStyle } from 'react-native'
import { PercentageCircle } from '../PercentageCircle'
import { Typography } from '../Typography'

interface CharacterCountProps {
  currentCount?: number
  maxCount?: number
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** How much of a text's length is used up; past the limit, by how many characters it is too long. */
export function CharacterCount({ currentCount = 0, maxCount = 255, testID, style }: CharacterCountProps) {
  const { colors, fonts, isDarkMode } = useTheme()
  const percent = (currentCount / maxCount) * 100
  const color = percent > 100 ? colors.errorPrimary : percent >= 80 ? colors.warningPrimary : colors.primary
  const shown = currentCount > maxCount ? maxCount - currentCount : currentCount
  const fontSize = Math.abs(shown) < 1000 ? 12 : 10

  return (
    <PercentageCircle
      radius={16}
      percent={percent}
      color={color}
      shadowColor={isDarkMode ? colors.gray600 : '#ddd'}
      bgColor={colors.backgroundContainer}
      outerCircleStyle={[{ flexShrink: 0 }, style]}
      testID={testID}
    >
      <Typography style={[fonts.semibold, { fontSize, lineHeight: 16 }]}>{shown}</Typography>
    </PercentageCircle>
  )
}
