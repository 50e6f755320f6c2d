import { HStack } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import { getDeviceText } from '../config/labels'
import { DeviceThermostatSetpointControl } from './DeviceThermostatSetpointControl'
import { unknownSetpoint } from './SetpointText'
import type { Thermostat } from './useThermostat'

type Setpoint = 'heat' | 'cool'

type Props = { thermostat: Thermostat; variation: 'card' | 'detail'; format: (fahrenheit: number) => string }

/** The setpoints that count in the thermostat's mode, side by side. */
export function ThermostatSetpoints({ thermostat, variation, format }: Props) {
  const { colors, spacing } = useTheme()
  const isCard = variation === 'card'
  const frame = !isCard && {
    paddingVertical: spacing.xs,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.borderLow,
    backgroundColor: colors.backgroundContainer,
  }
  return (
    <HStack
      flexChildren
      align="center"
      justify="center"
      spacing={spacing.md}
      style={isCard && { marginHorizontal: spacing.md, marginBottom: spacing.md }}
    >
      {getShownSetpoints(thermostat).map((setpoint) => (
        <Control key={setpoint} setpoint={setpoint} thermostat={thermostat} format={format} style={frame} />
      ))}
    </HStack>
  )
}

type ControlProps = Pick<Props, 'thermostat' | 'format'> & {
  setpoint: Setpoint
  style: Parameters<typeof DeviceThermostatSetpointControl>[0]['style']
}

function Control({ setpoint, thermostat, format, style }: ControlProps) {
  const { labels, isPaused } = thermostat
  const { attribute, value, step, color, variant } = {
    heat: {
      attribute: 'heating_setpoint',
      value: thermostat.normalizedHeatingSetpoint,
      step: thermostat.onHeatingSetpoint,
      color: 'redSalmonText' as const,
      variant: 'variantHeat',
    },
    cool: {
      attribute: 'cooling_setpoint',
      value: thermostat.normalizedCoolingSetpoint,
      step: thermostat.onCoolingSetpoint,
      color: 'blueText' as const,
      variant: 'variantCool',
    },
  }[setpoint]
  const isKnown = thermostat.isKnown(attribute)
  const labelOf = (key: string) => getDeviceText(labels.action, key, getDeviceText(labels.action, variant))
  return (
    <DeviceThermostatSetpointControl
      temperature={value === undefined || !isKnown ? unknownSetpoint : format(value)}
      color={color}
      incrementLabel={labelOf('increment')}
      decrementLabel={labelOf('decrement')}
      onIncrement={() => step('increment')}
      onDecrement={() => step('decrement')}
      disabled={isPaused || !isKnown}
      style={style}
    />
  )
}

const setpointsByMode: Record<string, Setpoint[] | undefined> = {
  auto: ['heat', 'cool'],
  cool: ['cool'],
  heat: ['heat'],
  emergency_heat: ['heat'],
}

/** In the order of the card; none while the thermostat is off. */
export function getShownSetpoints({
  normalizedMode = '',
  normalizedHeatingSetpoint,
  normalizedCoolingSetpoint,
}: Thermostat): Setpoint[] {
  const values = { heat: normalizedHeatingSetpoint, cool: normalizedCoolingSetpoint }
  return (setpointsByMode[normalizedMode] ?? []).filter((setpoint) => values[setpoint] !== undefined)
}
