import type { DeviceAttributeEffect } from '../deviceEffects'
import type { DeviceAttributeValues } from './values'

/** Reads what is stored of one device's outcome, and nothing beside it: an editor stores what it has read. */
export const convertEffectsToAttributes = (effects: readonly DeviceAttributeEffect[]): DeviceAttributeValues =>
  Object.fromEntries(effects.map((effect) => [effect.attribute, parseState(effect.attribute, effect.target_state)]))

/** The value of an attribute, which is stored as text. */
export function parseState(attribute: string, state: string) {
  if (state === 'true' || state === 'false') return state === 'true'
  const isNumber = numericAttributes.includes(attribute) && state !== '' && Number.isFinite(Number(state))
  return isNumber ? Number(state) : state
}

const numericAttributes = [
  'cooling_setpoint',
  'heating_setpoint',
  'current_temp',
  'current_humidity',
  'level',
  'brightness',
  'volume',
]

/** What each mode of a thermostat has a use for. */
export const setpointsByMode: Record<string, readonly string[] | undefined> = {
  auto: ['cooling_setpoint', 'heating_setpoint'],
  cool: ['cooling_setpoint'],
  heat: ['heating_setpoint'],
  off: [],
}

/** Leaves out what a thermostat's mode has no use for. The effects are those of one device. */
export function removeIrrelevantAttributeEffects(effects: readonly DeviceAttributeEffect[]): DeviceAttributeEffect[] {
  const mode = effects.find(({ attribute }) => attribute === 'mode')?.target_state
  return effects.filter(({ attribute }) => {
    switch (attribute) {
      case 'cooling_setpoint':
      case 'heating_setpoint':
        return mode === undefined || setpointsByMode[mode]?.includes(attribute)
      case 'current_temp':
        return false
      case 'fan_mode':
        return mode !== 'off'
      default:
        return true
    }
  })
}
