import type { DeviceAttributeUpdate, DeviceCommand } from '@habitra/device-kit'
import * as events from '../../utils/analytics'
import { logEvent, type AnalyticsEvent } from '../../utils/analytics'

/** `uiElement` names the screen that the device's card is on. */
type Command = DeviceCommand & { uiElement: string }
type EventOf = (uiElement: string) => AnalyticsEvent

/** Counts a command by what the resident wanted of the device. */
export function mutateEvent({ device, uiElement, ...command }: Command) {
  for (const getEvent of eventsByType[device.type]?.(command) ?? []) logEvent(getEvent(uiElement))
}

type Choose = (command: Pick<DeviceCommand, 'attributes' | 'meta'>) => EventOf[]

const eventsByType: Partial<Record<string, Choose>> = {
  entry_control: byState('locked', events.getLockLockedEvent, events.getLockUnlockedEvent),
  garage_door_controller: byState('open', events.getGarageOpenEvent, events.getGarageCloseEvent),
  switch_binary: byState('on', events.getSwitchOnEvent, events.getSwitchOffEvent),
  shade_control: byButton(
    { open: events.getShadesOpenEvent, close: events.getShadesCloseEvent },
    events.getShadesCustomEvent,
  ),
  switch_multilevel: byButton(
    { on: events.getDimmerOnEvent, off: events.getDimmerOffEvent },
    events.getDimmerCustomEvent,
  ),
  thermostat: ({ attributes, meta }) =>
    (meta ? [`${meta.attributeName} ${meta.type}`] : attributes.map(({ name, state }) => `${name} ${state}`)).flatMap(
      (change) => thermostatEvents.get(change) ?? [],
    ),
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

function byState(attribute: string, whenTrue: EventOf, otherwise: EventOf): Choose {
  const isTrue = ({ name, state }: DeviceAttributeUpdate) => name === attribute && state === 'true'
  return ({ attributes }) => [attributes.some(isTrue) ? whenTrue : otherwise]
}

/** Buttons name themselves in `meta`; a level that was set has none. */
function byButton(buttons: Partial<Record<string, EventOf>>, otherwise: EventOf): Choose {
  return ({ meta }) => [buttons[meta?.type ?? ''] ?? otherwise]
}
