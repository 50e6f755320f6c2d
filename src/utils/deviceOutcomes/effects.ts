import type { DeviceAttributeEffect } from '../deviceEffects'
import { startingSetpoints, type DeviceAttributeValues } from './initialAttributes'

/** Reads what is stored of one device's outcome. A thermostat always gets both setpoints. */
export function convertEffectsToAttributes(
  effects: readonly DeviceAttributeEffect[],
  deviceType: string,
): DeviceAttributeValues {
  const values = Object.fromEntries(effects.map((effect) => [effect.attribute, parseState(effect)]))
  if (deviceType !== 'thermostat') return values
  return {
    ...values,
    cooling_setpoint: values.cooling_setpoint || startingSetpoints.cooling_setpoint,
    heating_setpoint: values.heating_setpoint || startingSetpoints.heating_setpoint,
  }
}

function parseState({ attribute, target_state: state }: DeviceAttributeEffect) {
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

/** Leaves out what a thermostat's mode has no use for. The effects are those of one device. */
export function removeIrrelevantAttributeEffects(effects: readonly DeviceAttributeEffect[]): DeviceAttributeEffect[] {
  const mode = effects.find(({ attribute }) => attribute === 'mode')?.target_state
  const isIn = (...modes: string[]) => mode === undefined || modes.includes(mode)
  return effects.filter(({ attribute }) => {
    switch (attribute) {
      case 'cooling_setpoint':
        return isIn('cool', 'auto')
      case 'heating_setpoint':
        return isIn('heat', 'auto')
      case 'current_temp':
        return false
      case 'fan_mode':
        return mode !== 'off'
      default:
        return true
    }
  })
}
