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

/** A table over types that can be asked for any other, too: a device's type is text from the platform. */
export type ByType<Type extends string, Value> = Record<Type, Value> & Partial<Record<string, Value>>
