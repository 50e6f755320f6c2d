import { SetpointText } from '@habitra/device-kit/thermostat'
import { Typography, useTheme } from '@habitra/native-ui'
import type { ThemeColor } from '@habitra/tokens'
import { View } from 'react-native'
import { SetpointStepButton } from '../SetpointStepButton'
import type { SetpointVariant } from '../Setpoints'
import { localeStrings } from '../strings'

interface SetpointControlProps {
  color: ThemeColor
  currentTemp: string
  variant: SetpointVariant
  /** Only the setpoint stays. */
  disabled: boolean
  incrementDisabled: boolean
  decrementDisabled: boolean
  onIncrement: () => void
  onDecrement: () => void
}

/** One setpoint as wide as the card, with what it is for, between its two steps. */
export function DeviceThermostatSetpointControl({
  color,
  currentTemp,
  variant,
  disabled,
  incrementDisabled,
  decrementDisabled,
  onIncrement,
  onDecrement,
}: SetpointControlProps) {
  const { colorByMode, rounding } = useTheme()
  const stepOf = (isBlocked: boolean) =>
    ({
      variant,
      size: 24,
      disabled: isBlocked,
      color: isBlocked ? 'textDisabled' : color,
      style: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
    }) as const
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        height: 50,
        borderRadius: rounding.lg,
        backgroundColor: colorByMode('gray075', 'gray900'),
      }}
    >
      {!disabled && <SetpointStepButton {...stepOf(decrementDisabled)} step="decrement" onPress={onDecrement} />}
      <View
        accessible
        style={{
          flex: 1,
          minWidth: 88, // Keeps "Calentando a" on one line.
          height: 48,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: disabled ? rounding.lg : 0,
          backgroundColor: colorByMode('gray100', 'gray950'),
        }}
      >
        <Typography variation="regular.caption.medium" color={color}>
          {localeStrings[variant === 'cool' ? 'cooling_to_label' : 'heating_to_label']}
        </Typography>
        <SetpointText variation="semibold.body.small" color={color} style={{ fontSize: 20, lineHeight: 24 }}>
          {currentTemp}
        </SetpointText>
      </View>
      {!disabled && <SetpointStepButton {...stepOf(incrementDisabled)} step="increment" onPress={onIncrement} />}
    </View>
  )
}
