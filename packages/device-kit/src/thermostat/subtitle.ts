import type { ChipProps } from '@habitra/shared-ui'
import type { ThemeColor } from '@habitra/tokens'
import { getDeviceSubtitle, getDeviceText } from '../config/labels'
import type { Thermostat } from './useThermostat'

export type ThermostatSubtitle = {
  /** Null says nothing at all. */
  subtitle: string | null
  subtitleColor: NonNullable<ChipProps['color']>
  /** Of the chip's text and border, in place of the colour. */
  accent?: ThemeColor
}

type Input = Pick<
  Thermostat,
  | 'labels'
  | 'status'
  | 'desiredPaused'
  | 'normalizedProperties'
  | 'normalizedMode'
  | 'normalizedFanMode'
  | 'operatingState'
> & { format: (fahrenheit: number) => string }

/** What a thermostat is doing, or what keeps it from it. */
export function getThermostatSubtitle({ labels, desiredPaused, ...thermostat }: Input): ThermostatSubtitle {
  const textOf = (key: string, value?: string) => getDeviceText(labels.status, key, value)
  const say = (key: string, subtitleColor: ThermostatSubtitle['subtitleColor']) => ({
    subtitle: textOf(key),
    subtitleColor,
  })

  if (labels.status.subtitle !== undefined) {
    return { subtitle: getDeviceSubtitle(labels, ''), subtitleColor: 'primary' }
  }
  const { status } = thermostat
  if (status === 'error' || status === 'offline') return say(status, 'error')
  if (status === 'unknown') return say('unknown', 'warning')
  if (desiredPaused !== undefined) return say(desiredPaused ? 'enablingAwayMode' : 'disablingAwayMode', 'primary')

  // What it did when it was last read, it may have ended long ago.
  if (status === 'loading') return say('loading', 'primary')

  const doing = getDoing(thermostat, textOf)
  if (thermostat.normalizedFanMode !== 'on') return doing
  const fanOn = textOf('fanOn')
  const isFanAlone = thermostat.normalizedMode === 'off' || !doing.subtitle
  return { ...doing, subtitle: isFanAlone ? fanOn : `${doing.subtitle} | ${fanOn}` }
}

function getDoing(
  { status, normalizedProperties, operatingState, format }: Omit<Input, 'labels' | 'desiredPaused'>,
  textOf: (key: string, value?: string) => string,
): ThermostatSubtitle {
  const towards = (key: string, setpoint: number | undefined, accent: ThemeColor): ThermostatSubtitle => ({
    subtitle: setpoint ? textOf(key, format(setpoint)) : null,
    subtitleColor: 'primary',
    accent,
  })
  switch (operatingState) {
    case 'pending_cool':
    case 'cooling':
      return towards('coolingTo', normalizedProperties?.coolingSetpoint, 'blueText')
    case 'pending_heat':
    case 'heating':
      return towards('heatingTo', normalizedProperties?.heatingSetpoint, 'redSalmonText')
    case 'emergency_heating':
      return towards('emergencyHeatingTo', normalizedProperties?.heatingSetpoint, 'redSalmonText')
    case 'idle':
      return { subtitle: textOf('idle'), subtitleColor: 'primary' }
    default:
      return status === 'occupied'
        ? { subtitle: textOf('unknown'), subtitleColor: 'warning' }
        : { subtitle: textOf(status) || null, subtitleColor: 'primary' }
  }
}
