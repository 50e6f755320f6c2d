import { ChevronDown, ChevronUp, type IconComponent } from '@habitra/icons'
import { Pressable } from '@habitra/shared-ui'
import { useTheme, type ThemeColor } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { SetpointText } from './SetpointText'

type Props = {
  temperature: string
  color: ThemeColor
  incrementLabel: string
  decrementLabel: string
  onIncrement: () => void
  onDecrement: () => void
  /** Only the temperature stays. */
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** One setpoint with its steps down and up. */
export function DeviceThermostatSetpointControl({
  temperature,
  color,
  incrementLabel,
  decrementLabel,
  onIncrement,
  onDecrement,
  disabled = false,
  style,
}: Props) {
  const { colors, rounding, spacing } = useTheme()
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: disabled ? 'center' : 'space-between',
          gap: spacing.sm,
          width: '100%',
          paddingHorizontal: spacing.xs,
          paddingVertical: spacing.xxs,
          borderRadius: rounding.lg,
          backgroundColor: colors.deviceThermostatCardControlBackground,
        },
        style,
      ]}
    >
      {!disabled && <Step label={decrementLabel} icon={ChevronDown} color={color} onPress={onDecrement} />}
      <SetpointText
        variation="semibold.title.five"
        color={color}
        style={{ textAlign: 'center', paddingVertical: spacing.xxs }}
      >
        {temperature}
      </SetpointText>
      {!disabled && <Step label={incrementLabel} icon={ChevronUp} color={color} onPress={onIncrement} />}
    </View>
  )
}

type StepProps = { label: string; icon: IconComponent; color: ThemeColor; onPress: () => void }

function Step({ label, icon: Icon, color, onPress }: StepProps) {
  const { colors, spacing } = useTheme()
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={{ top: spacing.sm, bottom: spacing.sm, left: spacing.lg, right: spacing.lg }}
      onPress={onPress}
      style={{ justifyContent: 'center' }}
    >
      <Icon size={20} color={colors[color]} />
    </Pressable>
  )
}
