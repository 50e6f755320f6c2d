import type { SetpointStep } from '@habitra/device-kit/thermostat'
import { ChevronDown, ChevronUp } from '@habitra/icons'
import { Pressable, useTheme } from '@habitra/native-ui'
import type { ThemeColor } from '@habitra/tokens'
import type { PressableProps } from 'react-native'
import type { SetpointVariant } from './Setpoints'
import { localeStrings } from './strings'

interface Props extends Pick<PressableProps, 'disabled' | 'onPress' | 'hitSlop' | 'style'> {
  step: SetpointStep
  variant: SetpointVariant
  color: ThemeColor
  size: number
}

/** Moves a setpoint by one degree. */
export function SetpointStepButton({ step, variant, color, size, ...props }: Props) {
  const { colors } = useTheme()
  const Icon = step === 'increment' ? ChevronUp : ChevronDown
  const label = localeStrings.formatString(
    localeStrings[`${step}_setpoint`],
    localeStrings[variant].toLocaleLowerCase(),
  )
  return (
    <Pressable role="button" aria-label={label} {...props}>
      <Icon size={size} color={colors[color]} />
    </Pressable>
  )
}
