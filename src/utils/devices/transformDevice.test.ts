/*
 * Checks what becomes of raw device records: the form that absent, empty or mistyped members take,
 * the order of a list, and which records are dropped. The tests build on one complete record from
 * the helper and override just the fields they are about. Where entries get dropped, console.warn
 * is silenced first, because each dropped entry is reported there.
 */
import { transformDevice, transformDevicesResponse } from './transformDevice'
import type { ApiDevice } from './types'

/**
 * `fields` is spread last, so a test's value wins over the default, even when it is undefined.
 */
const device = (fields: Partial<ApiDevice>): ApiDevice => ({
  id: 1,
  name: 'Front Door',
  type: 'entry_control',
  attributes: [],
  inserted_at: '2025-01-02T03:04:05.000Z',
  online: true,
  battery_powered: true,
  disable_automations: false,
  disable_schedules: false,
  paused: false,
  configuration: [],
  ui_control_options: [],
  ...fields,
})

test('absent and empty members of a record have one form each', () => {
  const attributes = [{ name: 'locked', state: 'true', pending_state: '' }]
  // toMatchObject leaves the attribute's fixed `id` and `remote_id` unchecked, but the list must
  // still have exactly one entry.
  expect(transformDevice(device({ attributes }))).toMatchObject({
    room_id: '',
    attributes: [
      {
        name: 'locked',
        last_read_state: 'true',
        last_read_state_changed_at: null,
        pending_state: null,
        pending_state_requested_at: null,
      },
    ],
  })
  expect(transformDevice(device({ unit_room: { id: 14 } })).room_id).toBe('14')
})

test('devices come by kind and then by name, capitals first', () => {
  // "Valve" comes before "Window" although their types differ, because both sensor types share
  // place 6 and only the name decides; "Repeater" and "Siren" share place 7 in the same way. The
  // device without a name closes its kind.
  const inOrder: [type: string, name: string][] = [
    ['entry_control', 'Back Door'],
    ['entry_control', 'back door'],
    ['entry_control', ''],
    ['garage_door_controller', 'Garage'],
    ['thermostat', 'A'],
    ['switch_multilevel', 'Lamp'],
    ['shade_control', 'Shade'],
    ['switch_binary', 'Fan'],
    ['sensor_flow', 'Valve'],
    ['sensor_notification', 'Window'],
    ['repeater_slave', 'Repeater'],
    ['siren', 'Siren'],
  ]
  // Reversed, so that a result left unsorted can't pass.
  const records = inOrder.map(([type, name], id) => device({ id: id + 1, type, name })).reverse()
  expect(transformDevicesResponse(records).map(({ type, name }) => [type, name])).toEqual(inOrder)
})

test('a record that cannot be read is left out, the others stay', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  // The first three are dropped: no record, no type, attributes that are no list. Device 4 loses
  // only its null attribute, null attributes are let through as they are, and the id '6' becomes
  // the number 6.
  const broken: unknown[] = [
    null,
    { ...device({ id: 2 }), type: undefined },
    { ...device({ id: 3 }), attributes: 'locked' },
    { ...device({ id: 4 }), attributes: [null, { name: 'locked', state: 'true' }] },
    { ...device({ id: 5 }), attributes: null },
    { ...device({}), id: '6' },
  ]
  const devices = transformDevicesResponse([device({ id: 1 }), ...(broken as ApiDevice[])])
  expect(devices.map(({ id, attributes }) => [id, attributes?.length])).toEqual([
    [1, device({ id: 1 }).attributes?.length],
    [4, 1],
    [5, undefined],
    [6, 0],
  ])
  // Three for the dropped records and one for the null attribute of device 4.
  expect(warn).toHaveBeenCalledTimes(4)
  // The only lock of a home, say: nobody is told that the home has none.
  expect(() => transformDevicesResponse(broken.slice(0, 3) as ApiDevice[])).toThrow('none can be read')
})

// A setting counts only if its `value` is a list, so `display_scale` without one goes. Anything
// but a list of settings reads as an empty list.
test.each<[sent: unknown, held: unknown[]]>([
  [undefined, []],
  [null, []],
  [{}, []],
  [
    [null, { name: 'display_scale' }, { name: 'temperature_scale', value: [1] }],
    [{ name: 'temperature_scale', value: [1] }],
  ],
])('of the settings %j a device holds %j', (sent, held) => {
  jest.spyOn(console, 'warn').mockImplementation()
  expect(transformDevice(device({ configuration: sent as ApiDevice['configuration'] })).configuration).toEqual(held)
})

test('a text that comes as something else is read all the same, or counts as none', () => {
  const states = [5, true, {}, null, undefined]
  const attributes = states.map((state) => ({ name: 'level', state }))
  const read = transformDevice({ ...device({}), name: {}, model: 5, attributes } as unknown as ApiDevice)
  expect(read).toMatchObject({ name: '', model: '5' })
  expect(read.attributes?.map((attribute) => attribute.last_read_state)).toEqual(['5', 'true', null, null, null])
})

// Number(null) would be 0, an empty battery, so a missing level has to end as undefined while a
// real 0 stays 0.
test.each([
  ['25', 25],
  [0, 0],
  [null, undefined],
  [{ percent: 90 }, undefined],
])('a battery level of %j is %j: no battery that cannot be read passes for an empty one', (sent, level) => {
  expect(transformDevice({ ...device({}), battery_level: sent } as ApiDevice).battery_level).toBe(level)
})
