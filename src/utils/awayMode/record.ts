import type { DeviceAttributeUpdate, DeviceRecord } from '@habitra/device-kit'
import { getDeviceAttribute } from '@habitra/device-kit'
import { getInitialDeviceOutcomeAttributes } from '../deviceOutcomes'

/** What this phone knows of a unit's away mode. The unit is set up once there are settings, even if the list is empty. */
export interface AwayModeRecord {
  dismissedAwayModeConfigurationModal?: boolean
  dismissedAwayModeStatusBanner?: boolean
  dismissedFeatureHighlightFromDeviceScreen?: boolean
  /** As the thermostats take them: setpoints in degrees Fahrenheit, whatever the resident reads. */
  settings?: DeviceAttributeUpdate[]
}

/** By the id of the unit. */
export type AwayModeMap = Record<string, AwayModeRecord>

export const defaultAwayModeWithoutSettings: AwayModeRecord = {
  dismissedAwayModeConfigurationModal: false,
  dismissedAwayModeStatusBanner: false,
}

export const defaultAwayMode = { ...defaultAwayModeWithoutSettings, settings: [{ name: 'mode', state: 'off' }] }

/** What the editor holds: attribute names with their states. */
export type AwayModeValues = Record<string, string>

/** What was saved, as far as the thermostat knows it; the rest as the thermostat stands. */
export function getInitialValues({
  awayMode,
  thermostatData,
}: {
  awayMode?: AwayModeRecord | null
  thermostatData?: DeviceRecord | null
}): AwayModeValues {
  const attributes = thermostatData?.attributes ?? []
  const values: AwayModeValues = {}
  for (const { name, state } of awayMode?.settings ?? []) {
    if (attributes.some((attribute) => attribute.name === name)) values[name] = state
  }
  for (const name of ['mode', 'cooling_setpoint', 'heating_setpoint']) {
    const state = getDeviceAttribute(name, attributes)
    if (!values[name] && state) values[name] = state
  }
  // No editor offers it, and nobody wants an empty home heated that way.
  if (values.mode === 'emergency_heat') values.mode = 'heat'
  return values
}

/** Leaves out the setpoints that the mode has no use for, and fills in those that it needs. */
export function getAwayModeValuesUpdate({
  update,
  isCoolingSetpointPresent,
  isHeatingSetpointPresent,
}: {
  update: AwayModeValues
  isCoolingSetpointPresent: boolean
  isHeatingSetpointPresent: boolean
}): AwayModeValues {
  const { cooling_setpoint: cooling, heating_setpoint: heating, ...others } = update
  const initial = getInitialDeviceOutcomeAttributes('thermostat', true)
  const needed = {
    heating_setpoint: heating || String(initial.heating_setpoint),
    cooling_setpoint: cooling || String(initial.cooling_setpoint),
  }
  switch (update.mode) {
    case 'auto':
      return {
        ...update,
        ...((heating || isHeatingSetpointPresent) && { heating_setpoint: needed.heating_setpoint }),
        ...((cooling || isCoolingSetpointPresent) && { cooling_setpoint: needed.cooling_setpoint }),
      }
    case 'heat':
      return { ...others, heating_setpoint: needed.heating_setpoint }
    case 'cool':
      return { ...others, cooling_setpoint: needed.cooling_setpoint }
    case 'off':
      return others
    default:
      return update
  }
}

export const convertUpdateToList = (update: AwayModeValues): DeviceAttributeUpdate[] =>
  Object.entries(update).map(([name, state]) => ({ name, state }))
