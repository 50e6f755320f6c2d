import type { DeviceAttributeUpdate, DeviceCommand } from '@habitra/device-kit'
import { toDevice } from '@habitra/device-kit/fixtures'
import { analytics } from '../../bridges/analytics/fake'
import { mutateEvent } from './mutateEvent'

const set = (...changes: [name: string, state: string][]): DeviceAttributeUpdate[] =>
  changes.map(([name, state]) => ({ name, state }))

test.each<[string, DeviceAttributeUpdate[], DeviceCommand['meta'], string[], string]>([
  ['entry_control', set(['locked', 'true']), undefined, ['device_locked'], 'Lock'],
  ['entry_control', set(['locked', 'false']), undefined, ['device_unlocked'], 'Lock'],
  ['garage_door_controller', set(['open', 'true']), undefined, ['garage_door_open'], 'Garage Door'],
  ['switch_binary', set(['on', 'false']), undefined, ['switch_off_clicked'], 'Switch'],
  ['switch_multilevel', set(['level', '0']), { type: 'off' }, ['dimmer_off_clicked'], 'Dimmer'],
  ['switch_multilevel', set(['level', '25']), undefined, ['dimmer_level_set'], 'Dimmer'],
  ['shade_control', set(['level', '100']), { type: 'open' }, ['shades_open_clicked'], 'Shades'],
  [
    'thermostat',
    set(['heating_setpoint', '71'], ['cooling_setpoint', '74']),
    { type: 'increment', attributeName: 'heating_setpoint' },
    ['thermostat_heat_increment'],
    'Thermostat',
  ],
  [
    'thermostat',
    set(['mode', 'heat'], ['fan_mode', 'on']),
    undefined,
    ['heat_mode', 'thermostat_fan_on_mode'],
    'Thermostat',
  ],
  ['thermostat', set(['mode', 'auto']), undefined, [], ''],
  ['sensor_flow', set(['open', 'true']), undefined, [], ''],
])('%s: %j with %j counts as %j', (type, attributes, meta, names, element) => {
  const before = analytics.state.events.length
  mutateEvent({ device: toDevice(type, {}), attributes, meta, uiElement: 'dashboard' })
  const events = analytics.state.events.slice(before)
  expect(events.map(({ name }) => name)).toEqual(names)
  for (const { parameters } of events) expect(parameters.ui_element).toBe(`dashboard - ${element}`)
})
