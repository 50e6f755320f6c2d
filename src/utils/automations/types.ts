import type { DeviceAttributeEffect } from '../deviceEffects'
import type { DayName } from '../weekdays'

export interface DeviceAttributeCause {
  device_id: number
  attribute: string
  operator: '<' | '==' | '>'
  value: string
}

/** All that an automation's editor saves. Nothing of it is optional: the compiler names each place that leaves a field out. */
export type AutomationBody = Required<{
  name: string
  device_attribute_causes: DeviceAttributeCause[]
  device_attribute_effects: DeviceAttributeEffect[]
  /** At most one. */
  scene_effects: { scene_id: number }[]
}>

/** All that a schedule's card saves. */
export type ScheduleBody = Required<{
  /** New with every save: whoever finds the name knows that the save has arrived. */
  name: string
  /** Of one device. */
  device_attribute_effects: DeviceAttributeEffect[]
  time_cause: { time: string; repeat_on: DayName[] }
}>

/**
 * The platform keeps schedules among the automations. A schedule has no causes and no scene; in an automation the time cause
 * is empty.
 */
export interface AutomationRecord extends AutomationBody, ScheduleBody {
  id: number
  user_notification_effects: unknown[]
  /** A preset of the community. */
  is_system_generated?: boolean
}
