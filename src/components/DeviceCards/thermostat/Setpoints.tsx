import { DeviceConfig, type DeviceRecord } from '@habitra/device-kit'
import { unknownSetpoint, type SetpointStep, type Thermostat } from '@habitra/device-kit/thermostat'
import { convertAndFormatTemperature, FAHRENHEIT } from '@habitra/formatters'
import { useKeptFocus } from '@habitra/hooks'
import { Stack, useTheme } from '@habitra/native-ui'
import type { ThemeColor } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import {
  getSetpointLimits,
  SetpointAlertCoolBanner,
  SetpointAlertHeatBanner,
  useGuardrailsDismissal,
} from '../../SetpointGuardrails'

export type SetpointVariant = 'heat' | 'cool'

/** Of a row that wraps. A smaller one can't hold "23.5°C" between its two steps. */
export const setpointShare = { flex: 1, minWidth: 130 }

/** What a control needs to show a setpoint and to change it. */
interface Setpoint {
  variant: SetpointVariant
  temperature: string
  color: ThemeColor
  /** Away mode holds it, or it isn't known. */
  disabled: boolean
  incrementDisabled: boolean
  decrementDisabled: boolean
  onIncrement: () => void
  onDecrement: () => void
}

interface Props {
  device: DeviceRecord
  thermostat: Thermostat
  direction: 'row' | 'column'
  renderControl: (setpoint: Setpoint) => ReactNode
}

/**
 * The setpoints that count in the thermostat's mode. Each ends at the community's limit, with a word about it; beyond
 * the limit it can only go back.
 */
export function Setpoints({ device, thermostat, direction, renderControl }: Props) {
  const { isDarkMode, spacing } = useTheme()
  const { temperatureScale } = DeviceConfig.useConfig()
  const { minCoolSetpoint: min, maxHeatSetpoint: max } = getSetpointLimits(device.ui_control_options)
  const guardrails = useGuardrailsDismissal()

  const { isOnline, normalizedMode: mode } = thermostat
  if (!isOnline) return null
  const heating = mode === 'heat' || mode === 'auto' ? thermostat.normalizedHeatingSetpoint : undefined
  const cooling = mode === 'cool' || mode === 'auto' ? thermostat.normalizedCoolingSetpoint : undefined

  const isHeatingKnown = thermostat.isKnown('heating_setpoint')
  const isCoolingKnown = thermostat.isKnown('cooling_setpoint')
  const toSetpoint = (value: number, isKnown: boolean, ...steps: ((step: SetpointStep) => void)[]) => ({
    // Nobody can step from a value that may have changed long ago.
    temperature: isKnown ? convertAndFormatTemperature(value, FAHRENHEIT, temperatureScale) : unknownSetpoint,
    disabled: thermostat.isPaused || !isKnown,
    onIncrement: () => steps.forEach((step) => step('increment')),
    onDecrement: () => steps.forEach((step) => step('decrement')),
  })
  const setpoints: Setpoint[] = []
  if (heating !== undefined) {
    setpoints.push({
      ...toSetpoint(heating, isHeatingKnown, thermostat.onHeatingSetpoint, guardrails.onHeatingSetpoint),
      variant: 'heat',
      color: 'redSalmonText',
      incrementDisabled: Boolean(heating && max && heating >= max),
      decrementDisabled: false,
    })
  }
  if (cooling !== undefined) {
    setpoints.push({
      ...toSetpoint(cooling, isCoolingKnown, thermostat.onCoolingSetpoint, guardrails.onCoolingSetpoint),
      variant: 'cool',
      color: isDarkMode ? 'blue400' : 'blue900',
      incrementDisabled: false,
      decrementDisabled: Boolean(cooling && min && cooling <= min),
    })
  }
  return (
    <>
      {setpoints.length > 0 && (
        <Stack
          direction={direction}
          wrap={direction === 'row'}
          spacing={spacing.md}
          style={{ marginHorizontal: spacing.md, marginBottom: spacing.md }}
        >
          {setpoints.map((setpoint) => (
            <SetpointPlace
              key={setpoint.variant}
              setpoint={setpoint}
              renderControl={renderControl}
              style={direction === 'row' && setpointShare}
            />
          ))}
        </Stack>
      )}
      <SetpointAlertHeatBanner
        value={isHeatingKnown ? heating : undefined}
        max={max}
        isDismissed={guardrails.dismissedGuardrailHeat}
        onClose={guardrails.onSetpointBannerHeatClose}
        temperatureScale={temperatureScale}
      />
      <SetpointAlertCoolBanner
        value={isCoolingKnown ? cooling : undefined}
        min={min}
        isDismissed={guardrails.dismissedGuardrailCool}
        onClose={guardrails.onSetpointBannerCoolClose}
        temperatureScale={temperatureScale}
      />
    </>
  )
}

interface PlaceProps extends Pick<Props, 'renderControl'> {
  setpoint: Setpoint
  style: StyleProp<ViewStyle>
}

/** The step that reaches the limit leaves the keyboard at the way back. */
function SetpointPlace({ setpoint, renderControl, style }: PlaceProps) {
  const { area, notePress } = useKeptFocus()
  const keepingFocus = (step: () => void) => () => {
    notePress()
    step()
  }
  return (
    <View ref={area} style={style}>
      {renderControl({
        ...setpoint,
        onIncrement: keepingFocus(setpoint.onIncrement),
        onDecrement: keepingFocus(setpoint.onDecrement),
      })}
    </View>
  )
}
