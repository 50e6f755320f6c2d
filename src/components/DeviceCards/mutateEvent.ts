import type { ByDeviceType, DeviceAttributeUpdate, DeviceCommand } from '@habitra/device-kit'
import { eventsOf, logEvent, type AnalyticsEvent } from '../../utils/analytics'
import type { TrackedFeature } from '../../utils/review'

/** `uiElement` names the screen that the device's card is on. */
type Command = DeviceCommand & { uiElement: string }
type EventOf = (uiElement: string) => AnalyticsEvent

/** Counts a command by what the resident wanted of the device. */
export function mutateEvent({ device, uiElement, ...command }: Command) {
  for (const getEvent of uses[device.type]?.getEvents(command) ?? []) logEvent(getEvent(uiElement))
}

/** The feature that counts as used when the resident is asked for a review. */
export const getUsedFeature = ({ device, ...command }: DeviceCommand) => uses[device.type]?.getFeature?.(command)

type Change = Pick<DeviceCommand, 'attributes' | 'meta'>

interface Use {
  getEvents: (change: Change) => EventOf[]
  getFeature?: (change: Change) => TrackedFeature | undefined
}

const thermostat = eventsOf('Thermostat')
const garageDoor = eventsOf('Garage Door')
const lock = eventsOf('Lock')
const shades = eventsOf('Shades')
const dimmer = eventsOf('Dimmer')
const lightSwitch = eventsOf('Switch')

const thermostatEvents = new Map([
  ['heating_setpoint increment', thermostat('thermostat_heat_increment', 'User set Heat Setpoint up')],
  ['heating_setpoint decrement', thermostat('thermostat_heat_decrement', 'User set Heat Setpoint down')],
  ['cooling_setpoint increment', thermostat('thermostat_cool_increment', 'User set Cool Setpoint up')],
  ['cooling_setpoint decrement', thermostat('thermostat_cool_decrement', 'User set Cool Setpoint down')],
  ['mode heat', thermostat('heat_mode', 'User set Thermostat to heat mode')],
  ['mode cool', thermostat('cool_mode', 'User set Thermostat to cool mode')],
  ['mode off', thermostat('off_mode', 'User set Thermostat to off mode')],
  ['fan_mode auto', thermostat('thermostat_fan_auto_mode', 'User set fan to auto mode')],
  ['fan_mode on', thermostat('thermostat_fan_on_mode', 'User set fan to on mode')],
])

/** Null: nobody counts its commands, or it takes none. */
const uses: ByDeviceType<Use | null> = {
  entry_control: {
    getEvents: byState(
      'locked',
      lock('device_locked', 'Resident locked unit lock'),
      lock('device_unlocked', 'Resident unlocked unit lock'),
    ),
    getFeature: () => 'toggledLocks',
  },
  garage_door_controller: {
    getEvents: byState(
      'open',
      garageDoor('garage_door_open', 'User clicked Open button on Garage Door'),
      garageDoor('garage_door_closed', 'User clicked Close button on Garage Door'),
    ),
    getFeature: () => 'toggledShadesOrGarageDoors',
  },
  switch_binary: {
    getEvents: byState(
      'on',
      lightSwitch('switch_on_clicked', 'User clicked On button on Switch'),
      lightSwitch('switch_off_clicked', 'User clicked Off button on Switch'),
    ),
  },
  shade_control: {
    getEvents: byButton(
      {
        open: shades('shades_open_clicked', 'User clicked Open button on Shades'),
        close: shades('shades_close_clicked', 'User clicked Close button on Shades'),
      },
      shades('shades_level_set', 'User set custom level on Shades'),
    ),
    getFeature: () => 'toggledShadesOrGarageDoors',
  },
  switch_multilevel: {
    getEvents: byButton(
      {
        on: dimmer('dimmer_on_clicked', 'User clicked ON button on Dimmer'),
        off: dimmer('dimmer_off_clicked', 'User clicked Off button on Dimmer'),
      },
      dimmer('dimmer_level_set', 'User set custom level on Dimmer'),
    ),
  },
  thermostat: {
    getEvents: ({ attributes, meta }) =>
      (meta ? [`${meta.attributeName} ${meta.type}`] : attributes.map(({ name, state }) => `${name} ${state}`)).flatMap(
        (change) => thermostatEvents.get(change) ?? [],
      ),
    getFeature: ({ meta }) =>
      meta?.type === 'increment' || meta?.type === 'decrement' ? 'thermostatAdjustments' : undefined,
  },
  sensor_notification: null,
  sensor_flow: null,
  siren: null,
  repeater_slave: null,
}

function byState(attribute: string, whenTrue: EventOf, otherwise: EventOf): Use['getEvents'] {
  const isTrue = ({ name, state }: DeviceAttributeUpdate) => name === attribute && state === 'true'
  return ({ attributes }) => [attributes.some(isTrue) ? whenTrue : otherwise]
}

/** Buttons name themselves in `meta`; a level that was set has none. */
function byButton(buttons: Partial<Record<string, EventOf>>, otherwise: EventOf): Use['getEvents'] {
  return ({ meta }) => [buttons[meta?.type ?? ''] ?? otherwise]
}
