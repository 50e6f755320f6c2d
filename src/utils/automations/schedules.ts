import { addDays } from 'date-fns/addDays'
import { dayStrMap } from '../weekdays'
import { getOutcomeKinds, hasOutcome } from './outcomes'
import type { AutomationRecord } from './types'

/** A weekly setting of one device: an automation without triggers. */
export type ScheduleEvent = AutomationRecord

export const filterOnlyScheduleEvents = (record: AutomationRecord, deviceId: number) =>
  record.device_attribute_causes.length === 0 &&
  getOutcomeKinds(record).length === 1 &&
  record.device_attribute_effects[0]?.device_id === deviceId

/** An automation proper: something sets it off, and it does something. */
export const filterOutScheduleEvents = (record: AutomationRecord) =>
  record.device_attribute_causes.length > 0 && hasOutcome(record)

export const sortByName = (a: AutomationRecord, b: AutomationRecord) => a.name.localeCompare(b.name)

type Run = ScheduleEvent & { meta: { nextRun: Date } }

/** What comes next of these schedules, within a week of `today`. Records without a readable time or day don't count. */
export function getNextSchedule({
  automations = [],
  today = new Date(),
}: {
  automations?: readonly ScheduleEvent[]
  today?: Date
}): Run | undefined {
  const runs = automations.flatMap((schedule) =>
    getRuns(schedule.time_cause, today).map((nextRun): Run => ({ ...schedule, meta: { nextRun } })),
  )
  return runs.sort((a, b) => a.meta.nextRun.getTime() - b.meta.nextRun.getTime())[0]
}

function getRuns({ time, repeat_on }: Partial<ScheduleEvent['time_cause']>, today: Date) {
  const [, hours, minutes, seconds] = /^([01]\d|2[0-3]):([0-5]\d):([0-5]\d)$/.exec(time ?? '') ?? []
  if (!hours || !Array.isArray(repeat_on)) return []
  return repeat_on.flatMap((name) => {
    const day = dayStrMap[name]
    if (day === undefined) return []
    // The time comes after the day: one that the night of a clock change leaves out would stay moved on any other.
    const inDays = (days: number) => {
      const run = addDays(today, days)
      run.setHours(Number(hours), Number(minutes), Number(seconds), 0)
      return run
    }
    const days = (day - today.getDay() + 7) % 7
    const run = inDays(days)
    return run <= today ? inDays(days + 7) : run
  })
}
