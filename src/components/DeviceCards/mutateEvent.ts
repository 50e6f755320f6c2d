import type { ByDeviceType, DeviceAttributeUpdate, DeviceCommand } from '@habitra/device-kit'
import * as events from '../../utils/analytics'
import { logEvent, type AnalyticsEvent } from '../../utils/analytics'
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

const thermostatEvents = new Map([
  ['heating_setpoint increment', events.getThermostatHeatIncrementEvent],
  ['heating_setpoint decrement', events.getThermostatHeatDecrementEvent],
  ['cooling_setpoint increment', events.getThermostatCoolIncrementEvent],
  ['cooling_setpoint decrement', events.getThermostatCoolDecrementEvent],
  ['mode heat', events.getHeatModeEvent],
  ['mode cool', events.getCoolModeEvent],
  ['mode off', events.getOffModeEvent],
  ['fan_mode auto', events.getFanAutoEvent],
  ['fan_mode on', events.getFanOnEvent],
])

/** Null: nobody counts its commands, or it takes none. */
const uses: ByDeviceType<Use | null> = {
  entry_control: {
    getEvents: byState('locked', events.getLockLockedEvent, events.getLockUnlockedEvent),
    getFeature: () => 'toggledLocks',
  },
  garage_door_controller: {
    getEvents: byState('open', events.getGarageOpenEvent, events.getGarageCloseEvent),
    getFeature: () => 'toggledShadesOrGarageDoors',
  },
  switch_binary: {
    getEvents: byState('on', events.getSwitchOnEvent, events.getSwitchOffEvent),
  },
  shade_control: {
    getEvents: byButton(
      {
        open: events.getShadesOpenEvent,
        close: events.getShadesCloseEvent,
      },
      events.getShadesCustomEvent,
    ),
    getFeature: () => 'toggledShadesOrGarageDoors',
  },
  switch_multilevel: {
    getEvents: byButton(
      {
        on: events.getDimmerOnEvent,
        off: events.getDimmerOffEvent,
      },
      events.getDimmerCustomEvent,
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
