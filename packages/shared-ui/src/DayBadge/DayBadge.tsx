import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'
import { Typography } from '../Typography'

export interface DayBadgeProps {
  /** The day's letter. */
  label: string
  selected?: boolean
  error?: boolean
  disabled?: boolean
}

/** A day of the week in a picker, which takes the presses. */
export function DayBadge({ label, selected, error, disabled }: DayBadgeProps) {
  const { colors } = useTheme()
  const getLook = () => {
    if (selected) return [colors.buttonBackgroundPrimary, colors.strokeLow, colors.buttonTextPrimary]
    if (disabled) return [colors.backgroundDisabled, colors.strokeContainerDisabled, colors.textDisabled]
    return [colors.backgroundContainer, colors.strokeContainer, colors.textPrimary]
  }
  const [backgroundColor, borderColor, color] = getLook()
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: 40,
        height: 40,
        borderWidth: 1,
        borderRadius: 20,
        borderColor: error ? colors.errorPrimary : borderColor,
        backgroundColor,
        opacity: selected && disabled ? 0.7 : 1,
      }}
    >
      <Typography variation="semibold.caption.medium" selectable={false} style={{ color, textTransform: 'capitalize' }}>
        {label}
      </Typography>
    </View>
  )
}
