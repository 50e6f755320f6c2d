import type { ScheduleEvent } from './schedules'

/** For tests, which give it what they are about. */
export const emptySchedule: ScheduleEvent = {
  id: 1,
  name: '',
  device_attribute_causes: [],
  device_attribute_effects: [],
  scene_effects: [],
  time_cause: { time: '', repeat_on: [] },
  user_notification_effects: [],
}
