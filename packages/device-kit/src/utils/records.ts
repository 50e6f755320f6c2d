/** One reading of a device. States are texts, compared exactly: "true", "false", "40". */
export type DeviceAttribute = {
  id: number
  remote_id: string
  name: string
  last_read_state: string | null
  last_read_state_changed_at: string | null
  pending_state: string | null
  pending_state_requested_at: string | null
}

/** One change that a command asks for; a command is a list of them. */
export type DeviceAttributeUpdate = { name: string; state: string }

export type DeviceUiControlOption = { name: string; value: string | number }

/** A device of the apartment as the app holds it, built from the platform's record. */
export type DeviceRecord = {
  id: number
  name: string
  internal_name: string
  model?: string
  /** Empty for a device outside any room. */
  room_id: string
  type: string
  installation_status: string
  /** Absent until the platform has read the device; an empty list means that the apartment is taken over. */
  attributes?: DeviceAttribute[] | null
  inserted_at: string
  online: boolean | null
  warning?: unknown
  battery_level?: number | null
  battery_powered: boolean
  deleted_at: string
  disable_automations: boolean
  disable_schedules: boolean
  secure: boolean
  paused: boolean
  configuration: { name: string; value: (number | string)[] }[]
  ui_control_options?: DeviceUiControlOption[]
  nfc_support?: unknown
}
