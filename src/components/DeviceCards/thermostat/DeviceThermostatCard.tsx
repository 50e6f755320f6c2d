import { DeviceConfig, deviceCardBadgeSizes, DeviceStateCard, getDeviceAttribute } from '@habitra/device-kit'
import {
  DeviceThermostatBadge,
  useDeviceThermostatState,
  type AwayMode,
  type SetpointStep,
  type Thermostat,
} from '@habitra/device-kit/thermostat'
import { convertAndFormatTemperature, FAHRENHEIT } from '@habitra/formatters'
import { HStack, useTheme, type ChipProps } from '@habitra/native-ui'
import type { ThemeColor } from '@habitra/tokens'
import type { ComponentProps, ReactNode } from 'react'
import { common, device as deviceStrings } from '../../../utils/strings'
import { DeviceThermostatSetpointControl } from './DeviceThermostatSetpointControl'

type Props = Omit<ComponentProps<typeof DeviceStateCard>, 'state' | 'badge'> &
  AwayMode & {
    /** The lowest cooling and the highest heating setpoint of the community, in degrees Fahrenheit. */
    min?: number
    max?: number
    /** Drawn below the setpoints, for those that count in the thermostat's mode. */
    renderDetails: (setpoints: { heatingSetpoint?: number; coolingSetpoint?: number }) => ReactNode
    onCoolingSetpoint: (step: SetpointStep) => void
    onHeatingSetpoint: (step: SetpointStep) => void
  }

/** The compact card: what the thermostat does, and the setpoints of its mode. */
export function DeviceThermostatCard({
  min,
  max,
  renderDetails,
  onCoolingSetpoint,
  onHeatingSetpoint,
  ...props
}: Props) {
  const { device, deviceStateOptions: options, size = 'small' } = props
  const { spacing } = useTheme()
  const state = useDeviceThermostatState({ ...props, options })
  const { normalizedCoolingSetpoint: cooling, normalizedHeatingSetpoint: heating, normalizedMode: mode } = state
  const status = state.desiredStatus ?? state.status
  const emergency = useEmergencyChip(status === 'emergencyHeat' ? heating : undefined)

  const heats = heating !== undefined && (mode === 'heat' || mode === 'auto')
  const cools = cooling !== undefined && (mode === 'cool' || mode === 'auto')
  const setpoints = state.isOnline && (
    <>
      {(heats || cools) && (
        <HStack flexChildren spacing={spacing.md} style={{ marginHorizontal: spacing.md, marginBottom: spacing.md }}>
          {heats && (
            <Setpoint
              variant="heat"
              value={heating}
              limit={max}
              isPaused={status === 'paused'}
              step={state.onHeatingSetpoint}
              onStep={onHeatingSetpoint}
            />
          )}
          {cools && (
            <Setpoint
              variant="cool"
              value={cooling}
              limit={min}
              isPaused={status === 'paused'}
              step={state.onCoolingSetpoint}
              onStep={onCoolingSetpoint}
            />
          )}
        </HStack>
      )}
      {renderDetails({ heatingSetpoint: heats ? heating : undefined, coolingSetpoint: cools ? cooling : undefined })}
    </>
  )
  return (
    <DeviceStateCard
      {...props}
      state={{ ...state, ...emergency, details: state.isOnline ? setpoints : state.details }}
      badge={
        <DeviceThermostatBadge
          device={device}
          fanMode={getDeviceAttribute('fan_mode', device.attributes)}
          status={state.isLoading ? 'loading' : status}
          batteryLevel={state.batteryLevel}
          size={deviceCardBadgeSizes[size]}
          fillContainer
        />
      }
    />
  )
}

function useTemperature() {
  const { temperatureScale } = DeviceConfig.useConfig()
  return (fahrenheit: number) => convertAndFormatTemperature(fahrenheit, FAHRENHEIT, temperatureScale)
}

/** Emergency heat is expensive: the chip says so as long as it is on, also while the thermostat rests. */
function useEmergencyChip(setpoint: number | undefined) {
  const format = useTemperature()
  if (!setpoint) return undefined
  const subtitleProps: ChipProps = { variation: 'outlined', style: { marginTop: 4 } }
  return {
    subtitle: common.localeStrings.formatString(deviceStrings.localeStrings.emergency_heating_to, format(setpoint)),
    subtitleColor: 'error' as const,
    subtitleProps,
  }
}

interface SetpointProps {
  variant: 'heat' | 'cool'
  value: number
  limit?: number
  isPaused: boolean
  step: Thermostat['onCoolingSetpoint']
  onStep: (step: SetpointStep) => void
}

/** Ends at the community's limit; a setpoint beyond it can only go back. */
function Setpoint({ variant, value, limit, isPaused, step, onStep }: SetpointProps) {
  const { isDarkMode } = useTheme()
  const format = useTemperature()
  const isHeat = variant === 'heat'
  const isAtLimit = Boolean(value && limit && (isHeat ? value >= limit : value <= limit))
  const change = (direction: SetpointStep) => () => {
    step(direction)
    onStep(direction)
  }
  return (
    <DeviceThermostatSetpointControl
      color={colors[variant][isDarkMode ? 1 : 0]}
      label={format(value)}
      variant={variant}
      disabled={isPaused}
      incrementDisabled={isHeat && isAtLimit}
      decrementDisabled={!isHeat && isAtLimit}
      onIncrement={change('increment')}
      onDecrement={change('decrement')}
    />
  )
}

/** In light and in dark mode. */
const colors: Record<SetpointProps['variant'], [ThemeColor, ThemeColor]> = {
  heat: ['redSalmon600', 'redSalmon300'],
  cool: ['blue900', 'blue400'],
}
