import type { DeviceRecord } from '@habitra/device-kit'

/** An attribute as the platform sends it. Commands send only `name` and `state`. */
export interface ApiDeviceAttribute {
  name: string
  state: string
  last_read_at?: string
  pending_state?: string | null
  pending_state_requested_at?: string | null
}

type SharedFields =
  | 'id'
  | 'name'
  | 'model'
  | 'type'
  | 'inserted_at'
  | 'online'
  | 'warning'
  | 'battery_level'
  | 'battery_powered'
  | 'disable_automations'
  | 'disable_schedules'
  | 'paused'
  | 'configuration'
  | 'ui_control_options'
  | 'nfc_support'

/** A device as the platform sends it. */
export interface ApiDevice extends Pick<DeviceRecord, SharedFields> {
  unit_room?: { id: number }
  attributes?: ApiDeviceAttribute[]
}
