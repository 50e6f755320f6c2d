/*
 * Makes device records for tests. `toAttributes` turns plain names and states into attributes,
 * `toDevice` puts them into a whole record, and `useObedientDevice` keeps such a record in state
 * and writes orders back into it as if the device had reported them.
 */
import { useState } from 'react'
import type { DeviceAttribute, DeviceMutate, DeviceRecord } from './src'

/** Devices for tests: `attributes` by name, null for one that was never read. */
export const toAttributes = (states: Record<string, string | null>): DeviceAttribute[] =>
  Object.entries(states).map(([name, last_read_state]) => ({
    id: 1,
    remote_id: '1',
    name,
    last_read_state,
    last_read_state_changed_at: null,
    pending_state: null,
    pending_state_requested_at: null,
  }))

/**
 * `changes` come last and win over every default, even over the attributes made from `states`.
 * Null `states` give a device whose attributes are null, not an empty list.
 */
export const toDevice = (
  type: string,
  states: Record<string, string | null> | null,
  changes: Partial<DeviceRecord> = {},
): DeviceRecord => ({
  id: 7,
  name: 'Front Door',
  internal_name: '',
  room_id: '',
  type,
  installation_status: 'complete',
  attributes: states && toAttributes(states),
  inserted_at: '2025-03-04T21:05:00.000Z',
  online: true,
  battery_powered: false,
  deleted_at: '',
  disable_automations: false,
  disable_schedules: false,
  secure: true,
  paused: false,
  configuration: [],
  ...changes,
})

/** A device that does what it is told, after a second. */
export function useObedientDevice(type: string, states: Record<string, string>, changes?: Partial<DeviceRecord>) {
  const [device, setDevice] = useState(() => toDevice(type, states, changes))
  const mutate: DeviceMutate = async ({ attributes }) => {
    await new Promise((resolve) => setTimeout(resolve, 1000))
    const wanted = Object.fromEntries(attributes.map(({ name, state }) => [name, state]))
    // Merges into the device as it is after the second, not as it was when the order came, so
    // orders that overlap both last.
    setDevice((held) => {
      const read = Object.fromEntries((held.attributes ?? []).map(({ name, last_read_state: state }) => [name, state]))
      return { ...held, attributes: toAttributes({ ...read, ...wanted }) }
    })
  }
  const pause = ({ enabled }: { enabled: boolean }) =>
    void setTimeout(() => setDevice((held) => ({ ...held, paused: enabled })), 1000)
  return { device, mutate, pause }
}
