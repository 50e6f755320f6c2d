import type { DeviceAttributeEffect } from '../deviceEffects'
import type { DayName } from '../weekdays'

export interface DeviceAttributeCause {
  device_id: number
  attribute: string
  operator: '<' | '==' | '>'
  value: string
}

/** The platform keeps schedules among the automations: they have no causes, and their effects name one device. */
export interface AutomationRecord {
  id: number
  name?: string
  device_attribute_causes: DeviceAttributeCause[]
  device_attribute_effects: DeviceAttributeEffect[]
  /** At most one. */
  scene_effects: { scene_id: number }[]
  /** Empty without a schedule. */
  time_cause: { time: string; repeat_on: DayName[] }
  user_notification_effects: unknown[]
  /** A preset of the community. */
  is_system_generated?: boolean
}

/** What the app sends of an automation or a schedule; the platform keeps the members that are left out. */
export type AutomationBody = Partial<Omit<AutomationRecord, 'id' | 'is_system_generated'>>
