/**
 * The types, as the platform names them, of the devices that scenes, automations and schedules can set. One that is added
 * doesn't compile until each editor, text and picture of an outcome knows it.
 */
export const outcomeTypes = [
  'switch_binary',
  'switch_multilevel',
  'thermostat',
  'entry_control',
  'shade_control',
  'garage_door_controller',
] as const

export type OutcomeType = (typeof outcomeTypes)[number]

/** What can set an automation off beside them: sensors only tell. */
export type TriggerType = OutcomeType | 'sensor_notification'

/** A device's type can be any text: the table may know nothing of it. */
export const findByType = <Value>(table: Readonly<Record<string, Value>>, type: string | undefined) =>
  type !== undefined && Object.hasOwn(table, type) ? table[type] : undefined
