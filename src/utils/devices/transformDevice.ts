/*
 * Turns the platform's device records into those the app works with, singly or as a sorted list.
 * For a list, `isReadable` decides which records reach `transformDevice`, and `byKindAndName`
 * orders the results. The lists inside a record are filtered in the same way, so one bad entry
 * costs only itself and not the device.
 */
import type { ByDeviceType, DeviceAttribute, DeviceRecord } from '@habitra/device-kit'
import { hasNumericId, listOf, readableList, readableRecords, toText } from '../readableRecords'
import type { ApiDevice, ApiDeviceAttribute } from './types'

/**
 * Doesn't check the record itself: callers apply `isReadable` first. Absent `attributes` stay
 * absent, whereas absent settings and limits become empty lists.
 */
export const transformDevice = (device: ApiDevice): DeviceRecord => ({
  id: Number(device.id),
  name: toText(device.name) ?? '',
  internal_name: '',
  model: toText(device.model),
  room_id: device.unit_room ? String(device.unit_room.id) : '',
  type: device.type,
  installation_status: 'complete',
  attributes: device.attributes && readableRecords('attributes', device.attributes, hasName, transformAttribute),
  inserted_at: device.inserted_at,
  online: device.online,
  warning: device.warning,
  battery_level: toNumber(device.battery_level),
  battery_powered: device.battery_powered,
  deleted_at: '',
  disable_automations: device.disable_automations,
  disable_schedules: device.disable_schedules,
  secure: true,
  paused: device.paused,
  configuration: readableRecords('settings', listOf(device.configuration), ({ value }) => Array.isArray(value)),
  ui_control_options: readableRecords('limits', listOf(device.ui_control_options), hasName),
  nfc_support: device.nfc_support,
})

function toNumber(value: unknown) {
  // Nothing and an empty text become NaN here, as Number() would make 0 of them. So '25' gives 25,
  // 0 gives 0 by way of the text '0', and an object gives undefined.
  const number = Number(toText(value) || NaN)
  return Number.isNaN(number) ? undefined : number
}

/**
 * `id` and `remote_id` are the same for every attribute, so only `name` tells them apart. An empty
 * pending text becomes null, which means that nothing is pending.
 */
const transformAttribute = (attribute: ApiDeviceAttribute): DeviceAttribute => ({
  id: 1,
  remote_id: '1',
  last_read_state: toText(attribute.state) ?? null,
  last_read_state_changed_at: attribute.last_read_at ?? null,
  name: attribute.name,
  pending_state: attribute.pending_state || null,
  pending_state_requested_at: attribute.pending_state_requested_at || null,
})

/** The devices in display order. */
export const transformDevicesResponse = (records: ApiDevice[]) =>
  readableList('devices', records, isReadable, transformDevice).sort(byKindAndName)

/**
 * Also checks the answer to a command in updateDevice.ts. Absent or null `attributes` pass, a text
 * in their place doesn't.
 */
export const isReadable = ({ id, type, attributes }: Partial<ApiDevice>) =>
  hasNumericId({ id }) && typeof type === 'string' && Array.isArray(attributes ?? [])

const hasName = ({ name }: { name: string }) => typeof name === 'string'

/** The lower ones come first in every list. */
const places: ByDeviceType<number> = {
  entry_control: 0,
  garage_door_controller: 1,
  thermostat: 2,
  switch_multilevel: 3,
  shade_control: 4,
  switch_binary: 5,
  sensor_notification: 6,
  sensor_flow: 6,
  siren: 7,
  repeater_slave: 7,
}

/**
 * A type without a place of its own goes by its name: 'sensor_water' would get 6, 'camera' 7.
 */
const getPlace = (type: string) =>
  places[type] ?? (type.includes('sensor') ? places.sensor_notification : places.repeater_slave)

/** Names compare by character code, capitals before small letters; a device without a name comes last of its kind. */
function byKindAndName(a: DeviceRecord, b: DeviceRecord) {
  const difference = getPlace(a.type) - getPlace(b.type)
  // Equal names return 0, so the stable sort keeps them in the order in which they were sent.
  if (difference || a.name === b.name) return difference
  // Just one name can be empty here, since two empty ones were equal above. Without this line it
  // would come first, as an empty text is less than any other.
  if (!a.name || !b.name) return a.name ? -1 : 1
  return a.name < b.name ? -1 : 1
}
