import type { DeviceHost } from '../hooks/deviceMachine'
import { useDeviceLabels } from '../hooks/useDeviceLabels'
import { useDeviceState } from '../hooks/useDeviceState'
import type { DeviceFamilyArguments } from '../families/useDeviceFamilyState'
import { deviceDesiredAttributesMergeToAttributes, getDeviceAttribute } from '../utils/attributes'
import type { DeviceAttributeUpdate } from '../utils/records'
import {
  deviceThermostatAttributesToFanMode,
  deviceThermostatAttributesToProperties,
  deviceThermostatAttributesToStatus,
  deviceThermostatDesiredToOperatingState,
  deviceThermostatFanModeToAttributes,
  deviceThermostatSetpointsToModes,
  type ThermostatFanMode,
  type ThermostatMode,
} from './converters'

/** `pause` switches away mode, `configurePause` leads to where it is set up first. */
export type AwayMode = Pick<DeviceHost, 'pause' | 'configurePause'> & {
  /** False where away mode can only be switched off yet. */
  isPauseConfigured?: boolean
}

export type DeviceThermostatArguments = DeviceFamilyArguments & AwayMode

export type SetpointStep = 'increment' | 'decrement'

/** One thermostat with the command in flight, whatever its card looks like. */
export function useThermostat({ device, mutate, pause, configurePause, options }: DeviceThermostatArguments) {
  const machine = useDeviceState({
    device,
    mutate,
    pause,
    configurePause,
    options,
    attributesToStatusFn: deviceThermostatAttributesToStatus,
  })
  const labels = useDeviceLabels(machine.labels, options?.labels?.thermostat)
  const { dispatch, status } = machine
  const { currentAttributes, desiredAttributes, paused, desiredPaused } = machine.state

  const normalizedAttributes = deviceDesiredAttributesMergeToAttributes({
    currentAttributes,
    desiredAttributes: desiredAttributes ?? [],
  })
  const properties = currentAttributes ? deviceThermostatAttributesToProperties(currentAttributes) : undefined
  const desiredProperties =
    currentAttributes && desiredAttributes ? deviceThermostatAttributesToProperties(normalizedAttributes) : undefined
  const normalizedProperties = desiredProperties ?? properties

  /** Sends along what the command before asked for: within the debounce only the last one goes out. */
  const command = (updates: DeviceAttributeUpdate[]) => {
    const isReplaced = ({ name }: DeviceAttributeUpdate) => updates.some((update) => update.name === name)
    dispatch({
      type: 'setDesiredAttributes',
      payload: {
        desiredAttributes: (state) => [
          ...(state.desiredAttributes ?? []).filter((update) => !isReplaced(update)),
          ...updates,
        ],
      },
    })
  }
  const step = (attributeName: string) => (type: SetpointStep) =>
    dispatch({ type: 'updateDesiredAttributeValue', payload: { attributeName, type } })

  return {
    ...machine,
    labels,
    /** Nobody may set it: the apartment is taken over, or the thermostat can't be reached. */
    disabled: status === 'occupied' || status === 'offline',
    /** False for what was read long ago: only a command in flight says more of the attribute. */
    isKnown: (attributeName: string) =>
      status !== 'loading' || Boolean(desiredAttributes?.some(({ name }) => name === attributeName)),
    isPaused: paused || desiredPaused === true,
    paused,
    desiredPaused,
    properties,
    desiredProperties,
    normalizedProperties,
    normalizedCoolingSetpoint: normalizedProperties?.coolingSetpoint,
    normalizedHeatingSetpoint: normalizedProperties?.heatingSetpoint,
    normalizedMode: getDeviceAttribute('mode', normalizedAttributes),
    normalizedFanMode: deviceThermostatAttributesToFanMode(normalizedAttributes),
    modes: deviceThermostatSetpointsToModes(properties ?? {}) ?? defaultModes,
    operatingState: deviceThermostatDesiredToOperatingState({
      ...properties,
      operatingState: getDeviceAttribute('operating_state', currentAttributes),
      mode: getDeviceAttribute('mode', currentAttributes),
      desiredCoolingSetpoint: desiredProperties?.coolingSetpoint,
      desiredHeatingSetpoint: desiredProperties?.heatingSetpoint,
      desiredMode: desiredAttributes?.find(({ name }) => name === 'mode')?.state,
    }),
    onMode: (mode: ThermostatMode) => command([{ name: 'mode', state: mode }]),
    onFanMode: (fanMode: ThermostatFanMode) => command(deviceThermostatFanModeToAttributes(fanMode)),
    onCoolingSetpoint: step('cooling_setpoint'),
    onHeatingSetpoint: step('heating_setpoint'),
    onPause: (enabled: boolean) => dispatch({ type: 'setPaused', payload: enabled }),
    onConfigurePause: () => dispatch({ type: 'configurePause', payload: device }),
  }
}

export type Thermostat = ReturnType<typeof useThermostat>

const defaultModes: Exclude<ThermostatMode, 'emergency_heat'>[] = ['heat', 'cool', 'auto', 'off']
