import { MinusCircleSolid, PlusCircleSolid, type IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { useKitTexts } from '../kitTexts'
import { Pressable } from '../PressableOpacity'
import { Stack } from '../Stack'
import { Typography } from '../Typography'
import { getNextValue, type StepOptions } from './getNextValue'

export interface InputStepperProps extends StepOptions {
  value?: number
  onChangeValue: (value: number) => void
  /** Whether the value stands between the buttons. */
  displayValue?: boolean
  formatValue?: (value: number) => string
  disabled?: boolean
  onDecrement?: () => void
  onIncrement?: () => void
  vertical?: boolean
  incrementIcon?: IconComponent
  decrementIcon?: IconComponent
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** Two buttons that make a number smaller and larger. */
export function InputStepper({
  value,
  onChangeValue,
  displayValue = true,
  formatValue = String,
  steps,
  minValue,
  maxValue,
  disabled = false,
  onDecrement,
  onIncrement,
  vertical = false,
  incrementIcon = PlusCircleSolid,
  decrementIcon = MinusCircleSolid,
  style,
  textStyle,
}: InputStepperProps) {
  const { colorByMode, rounding } = useTheme()
  const { decrease, increase } = useKitTexts()

  const step = (direction: 1 | -1, onStep?: () => void) => () => {
    const next = getNextValue(value, direction, { steps, minValue, maxValue })
    if (next === undefined) return
    onStep?.()
    onChangeValue(next)
  }

  return (
    <Stack
      direction={vertical ? 'column-reverse' : 'row'}
      align="center"
      style={[{ borderRadius: rounding.md, overflow: 'hidden' }, style]}
    >
      <StepButton label={decrease} icon={decrementIcon} disabled={disabled} onPress={step(-1, onDecrement)} />
      {displayValue && (
        <View
          style={{
            alignItems: 'center',
            justifyContent: 'center',
            width: vertical ? 40 : undefined,
            minWidth: 40,
            height: 40,
            paddingHorizontal: 8,
            backgroundColor: disabled ? colorByMode('gray100', 'gray600') : colorByMode('gray050', 'gray950'),
          }}
        >
          <Typography
            variation="semibold.body.medium"
            numberOfLines={1}
            style={[
              { color: disabled ? colorByMode('gray400', 'gray700') : colorByMode('gray800', 'gray050') },
              textStyle,
            ]}
          >
            {value === undefined ? '' : formatValue(value)}
          </Typography>
        </View>
      )}
      <StepButton label={increase} icon={incrementIcon} disabled={disabled} onPress={step(1, onIncrement)} />
    </Stack>
  )
}

interface StepButtonProps {
  label: string
  icon: IconComponent
  disabled: boolean
  onPress: () => void
}

function StepButton({ label, icon: Icon, disabled, onPress }: StepButtonProps) {
  const { colorByMode, colors } = useTheme()
  const getColors = (pressed: boolean) => {
    if (disabled) return { background: colorByMode('gray200', 'gray500'), icon: colors.gray400 }
    if (pressed) return { background: colorByMode('gray100', 'gray600'), icon: colorByMode('gray700', 'gray300') }
    return { background: colorByMode('gray075', 'gray700'), icon: colors.iconTier4 }
  }
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [button, { backgroundColor: getColors(pressed).background }]}
    >
      {({ pressed }) => <Icon size={20} color={getColors(pressed).icon} />}
    </Pressable>
  )
}

const button: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  width: 40,
  height: 40,
  outlineOffset: -2, // The strip's round corners would cut the keyboard's ring off.
}
