/*
 * Keeps the devices of a unit and lets residents rename, command, pause and configure them. A
 * command is checked in full first, then passed to afterReply: command marks the states as pending
 * and, after a delay, changeStates writes what the device's conduct makes of them, informs the
 * activity and the watchers, and pushes the states to the unit's topic. Settings take a similar
 * path through settingChanges, but end in a single status message. Both paths read world.conduct
 * by device id and take a device without an entry as one that obeys.
 */
import { either, flag, int, intText, list, object, oneOf, optional, Problem, text } from '../check'
import { found, inUnit, signedIn, withId } from '../router'
import type { World } from '../world'
import { recordDeviceActivity } from './activity'
import { deviceTypes, type DeviceType } from './deviceTypes'
import { watchSensor } from './securitySystem'
import type { Unit } from './units'
import { watchLeak } from './workOrders'

export type Device = {
  id: number
  name: string
  type: DeviceType
  model?: string
  unit_room?: { id: number }
  inserted_at: string
  warning?: unknown
  nfc_support?: unknown
  online: boolean
  /** Away mode holds it. */
  paused: boolean
  battery_powered: boolean
  battery_level?: number
  disable_automations: boolean
  disable_schedules: boolean
  attributes: {
    name: string
    state: string
    last_read_at?: string
    pending_state?: string | null
    pending_state_requested_at?: string | null
  }[]
  /**
   * A change of settings replaces only the first element of value.
   */
  configuration: { name: SettingName; value: (number | string)[] }[]
  ui_control_options: {
    name: 'min_cool_setpoint' | 'max_heat_setpoint' | 'auto_differential'
    value: string | number
  }[]
}

/**
 * The order matters: settingChanges expects the settings of a device to be sent in it.
 */
const settingNames = [
  'led_brightness',
  'inactive_led_brightness',
  'display_timeout',
  'display_scale',
  'temperature_scale',
] as const
export type SettingName = (typeof settingNames)[number]

export type AttributeState = { name: string; state: string }

/** How a device takes a command: does it, never answers, reports its old state, or (a lock) jams. */
export type Conduct = 'obeys' | 'silent' | 'refuses' | 'jams'

const commandSeconds = 1.5
const settingsSeconds = 3

/**
 * Undefined means that the device lacks the attribute. An empty string is a state like others, so
 * test for undefined where the difference counts.
 */
export const stateOf = ({ attributes }: Device, name: string) => attributes.find((each) => each.name === name)?.state

/** Throws unless the device can be told so. */
export function checkState(device: Device, { name, state }: AttributeState) {
  const check = deviceTypes[device.type].writable[name]
  // The type must allow the attribute and this very device must have it: a thermostat without a
  // fan_mode can't be told one.
  if (!check || stateOf(device, name) === undefined)
    throw new Problem(`${device.type} ${device.id} has no "${name}" to set`)
  check(state, `${name} of ${device.type} ${device.id}`)
  // The modes are one text, split at commas without trimming: "heat,cool" allows "cool" but not
  // "auto". A thermostat without supported_modes refuses every mode.
  if (name === 'mode' && !stateOf(device, 'supported_modes')?.split(',').includes(state)) {
    throw new Problem(`thermostat ${device.id} doesn't support the mode "${state}"`)
  }
}

/**
 * Checks all states before any is carried out, so one bad state refuses the whole command.
 */
function checkCommand(device: Device, states: AttributeState[]) {
  const names = states.map(({ name }) => name)
  if (new Set(names).size < names.length) throw new Problem('body.attributes must name each attribute once')
  // An index of -1 (no mode) and 0 (mode first) both pass.
  if (names.indexOf('mode') > 0) throw new Problem('body.attributes must begin with "mode"')
  states.forEach((state) => checkState(device, state))
}

function operatingState(device: Device) {
  // A missing attribute becomes NaN, and comparisons with NaN are false, so a thermostat without a
  // setpoint or a temperature stays idle instead of failing.
  const degrees = (name: string) => Number(stateOf(device, name) ?? NaN)
  const temperature = degrees('current_temp')
  const mode = stateOf(device, 'mode') ?? 'off'
  // In "auto" with setpoints 68 and 74, a temperature of 66 gives heating, 76 cooling and 70 idle.
  // Heating is tried first, so it wins if both would apply.
  if (['heat', 'auto', 'emergency_heat'].includes(mode) && temperature < degrees('heating_setpoint')) return 'heating'
  return ['cool', 'auto'].includes(mode) && temperature > degrees('cooling_setpoint') ? 'cooling' : 'idle'
}

/** The device takes on those of the states that it has: first its record changes, then everybody hears of it. */
export function changeStates(world: World, unit: Unit, device: Device, wanted: AttributeState[]) {
  const states = wanted.filter(({ name }) => stateOf(device, name) !== undefined)
  const last_read_at = new Date().toISOString()
  // Must be worked out before the loop below writes the states; afterwards nothing would differ
  // and no activity would be recorded.
  const isNews = states.filter(({ name, state }) => stateOf(device, name) !== state)
  for (const { name, state } of states) {
    const attribute = device.attributes.find((each) => each.name === name)
    if (attribute) Object.assign(attribute, { state, last_read_at })
  }
  const operating = device.attributes.find(({ name }) => name === 'operating_state')
  // Runs after the new mode and setpoints are written, since it is derived from them. A state
  // given for operating_state itself takes precedence.
  if (operating && !states.some(({ name }) => name === operating.name)) operating.state = operatingState(device)
  // Only real changes get here, so a lock told to lock again adds nothing to the activity.
  for (const state of isNews) {
    recordDeviceActivity(world, unit, device, state)
    watchSensor(unit, device, state)
    watchLeak(world, unit, device, state)
  }
  // Pushes unchanged states too, which is how a device that refuses still reports its old state.
  for (const { name, state } of states) {
    world.push(`resident_unit:${unit.id}`, 'attribute_state', { device_id: device.id, name, last_read_state: state })
  }
}

/**
 * Runs when the device answers, so a refusal reports the state of that moment. A jam puts one
 * notification in place of the commanded states, which leaves the lock as it was; a device without
 * a notifications attribute ignores it.
 */
const reaction: Record<Conduct, (device: Device, states: AttributeState[]) => AttributeState[]> = {
  obeys: (_device, states) => states,
  silent: () => [],
  refuses: (device, states) => states.map(({ name }) => ({ name, state: stateOf(device, name) ?? '' })),
  jams: () => [{ name: 'notifications', state: 'ALARM_TYPE_9_LEVEL_1' }],
}

/** Its record names what the device was told, until it has answered. */
function setPending(device: Device, states: AttributeState[], isPending: boolean) {
  // An answer clears only what its own command asked for. If "true" is pending and a second
  // command asks for "false", the answer to the first leaves "false" pending.
  for (const { name, state } of states) {
    const attribute = device.attributes.find((each) => each.name === name)
    if (isPending)
      Object.assign(attribute ?? {}, { pending_state: state, pending_state_requested_at: new Date().toISOString() })
    else if (attribute?.pending_state === state)
      Object.assign(attribute, { pending_state: null, pending_state_requested_at: null })
  }
}

/** The device takes its time; whoever is offline doesn't hear the command at all. */
export function command(world: World, unit: Unit, device: Device, states: AttributeState[]) {
  // Leaves before setPending, since no answer would come to clear the pending state.
  if (!device.online || !unit.hub?.online) return
  setPending(device, states, true)
  world.after(commandSeconds, () => {
    // Cleared whatever the conduct, so a silent device doesn't stay pending for good.
    setPending(device, states, false)
    // Read when the answer is due, not when the command was sent, so a conduct changed in between
    // already counts.
    const conduct = world.conduct.get(device.id) ?? 'obeys'
    // A lock that moves again isn't jammed any more.
    const freed = conduct === 'obeys' && stateOf(device, 'notifications')
    changeStates(world, unit, device, [
      ...reaction[conduct](device, states),
      ...(freed ? [{ name: 'notifications', state: '' }] : []),
    ])
  })
}

export const deviceOf = ({ devices }: Unit, id: number | string) => withId(devices, id, 'device')

const percent = [
  { key: 'Minimum', value: 0 },
  { key: 'Maximum', value: 100 },
]
const scale = [
  { key: 'Celsius', value: 0 },
  { key: 'Fahrenheit', value: 1 },
]
/**
 * Serves both as the answer to the app and as the limits in settingValue, which takes the first
 * entry as the minimum and the last as the maximum.
 */
const settingOptions: Record<SettingName, { key: string; value: number }[]> = {
  led_brightness: percent,
  inactive_led_brightness: percent,
  display_timeout: [
    { key: 'Minimum', value: 1 },
    { key: 'Maximum', value: 60 },
  ],
  display_scale: scale,
  temperature_scale: scale,
}

/** What `configuration` will hold; undefined = stays as it is, which an empty scale asks for. */
function settingValue(name: SettingName, label: string) {
  const options = settingOptions[name]
  // A scale is recognised by being the very same array as scale; an equal copy would be taken for
  // a range. For display_timeout the range is 1 to 60, so "30" passes and "61" doesn't.
  if (options !== scale) return intText({ min: options[0]?.value, max: options.at(-1)?.value })(label, name)
  if (label === '') return undefined
  const option = scale.find(({ key }) => key === label)
  if (!option) throw new Problem(`${name} must be a scale's key, or empty`)
  return option.value
}

/** All settings of a thermostat are sent at once, in their order. */
function settingChanges(device: Device, sent: { setting_label: SettingName; expected_value_label: string }[]) {
  // Puts the settings in the order of settingNames, whatever their order in the record, and leaves
  // out those the device lacks.
  const settings = settingNames.flatMap((name) => device.configuration.find((setting) => setting.name === name) ?? [])
  const expected = settings.map(({ name }) => name).join(', ')
  // A device with display_scale and led_brightness expects "led_brightness, display_scale". One
  // without any settings refuses even an empty list.
  if (!expected || sent.map(({ setting_label }) => setting_label).join(', ') !== expected) {
    throw new Problem(`body.config_settings must be those of device ${device.id}: ${expected || 'none'}`)
  }
  // Pairing by index works because the names were just found equal in order. A bad label throws
  // here, before anything is scheduled.
  return settings.map((setting, index) => ({
    setting,
    value: settingValue(setting.name, sent[index]?.expected_value_label ?? ''),
  }))
}

/** Scenes show their devices by name. */
function rename({ scenes }: Unit, device: Device, name: string) {
  device.name = name
  for (const state of scenes.flatMap(({ device_states }) => device_states)) {
    if (state.device_id === device.id) state.device_name = name
  }
}

export const deviceRoutes = [
  inUnit('GET /v3/units/:unitId/devices', ({ unit }) => ({ records: unit.devices })),

  signedIn(
    'PATCH /v2/devices/:id',
    {
      body: either(
        object({ attributes: list(object({ name: text(), state: text() })) }),
        object({ name: text({ min: 1 }) }),
      ),
    },
    ({ world, resident, params, body, afterReply }) => {
      // The path names no unit, so the search goes through the resident's own units.
      const unit = found(
        world.unitsOf(resident).find(({ devices }) => devices.some(({ id }) => String(id) === params.id)),
        'device',
      )
      const device = deviceOf(unit, params.id)
      if ('name' in body) {
        rename(unit, device, body.name)
      } else if (body.attributes.length) {
        // Checked while the request can still be refused. An empty list skips this and just
        // returns the device.
        checkCommand(device, body.attributes)
        afterReply(() => command(world, unit, device, body.attributes))
      }
      return device
    },
  ),

  inUnit(
    'PUT /v2/units/:unitId/pause-automations',
    { body: object({ enabled: flag, device_types: optional(list(oneOf(...Object.keys(deviceTypes)))) }) },
    ({ unit, body: { enabled, device_types } }) => {
      // Without device_types all devices are meant; an empty list matches none.
      for (const device of unit.devices) if (device_types?.includes(device.type) ?? true) device.paused = enabled
    },
  ),

  inUnit('GET /v2/units/:unitId/devices/:deviceId/resident-device-configuration-parameters', ({ unit, params }) =>
    deviceOf(unit, params.deviceId).configuration.map(({ name }) => ({ name, options: settingOptions[name] })),
  ),

  inUnit(
    'POST /v2/units/:unitId/devices/:deviceId/resident-update-device-settings',
    {
      body: object({
        config_settings: list(object({ setting_label: oneOf(...settingNames), expected_value_label: text() })),
      }),
    },
    ({ world, unit, params, body, afterReply }) => {
      const device = deviceOf(unit, params.deviceId)
      const changes = settingChanges(device, body.config_settings)
      const report = (status: 'success' | 'error') =>
        world.push(`resident_unit:${unit.id}`, 'device_configuration_status', { request_type: 'update_config', status })
      afterReply(() =>
        world.after(settingsSeconds, () => {
          // An offline device or hub counts as silent: the settings stay and no status is pushed.
          const conduct = device.online && unit.hub?.online ? (world.conduct.get(device.id) ?? 'obeys') : 'silent'
          if (conduct === 'silent') return
          // A jam counts as an error here just like a refusal.
          if (conduct !== 'obeys') return report('error')
          for (const { setting, value } of changes) {
            // Changes the device's own record, not a copy: [20, 5] set to 40 becomes [40, 5].
            if (value !== undefined) setting.value = [value, ...setting.value.slice(1)]
          }
          report('success')
        }),
      )
    },
  ),

  inUnit(
    'POST /v2/units/:unitId/devices/:deviceId/report',
    {
      body: object({
        details: text({ max: 500 }),
        issues: list(
          oneOf(
            'always_offline',
            'slow_app_response',
            'not_responding_to_app_commands',
            'different_values_in_app_than_device',
            'battery_draining_fast',
            'broken_or_malfunctioning',
            'other',
          ),
          { min: 1 },
        ),
      }),
    },
    ({ unit, params }) => {
      // Only makes sure that the unit has the device; the details and issues aren't kept.
      deviceOf(unit, params.deviceId)
    },
  ),
]

/**
 * The type below is written out by hand and must change together with this check.
 */
export const attributeEffect = object({ device_id: int(), attribute: text(), target_state: text() })
export type DeviceAttributeEffect = { device_id: number; attribute: string; target_state: string }
