import type { DeviceRecord } from '@habitra/device-kit'
import type { TimeValue } from '@habitra/forms'
import type { Weekday } from '@habitra/native-ui'
import { isEqual } from '@habitra/utils'
import type { ScheduleBody, ScheduleEvent } from '../../utils/automations'
import { convertMilitaryTimeToTimeValue, convertTimeValueToMilitaryTime } from '../../utils/dates'
import { objectToDeviceAttributes, type DeviceAttributeEffect } from '../../utils/deviceEffects'
import { mergeEntries, mergeRecord, type Edit } from '../../utils/edits'
import {
  firstScheduledStates,
  getInitialDeviceOutcomeAttributes,
  getOutcomeRules,
  removeIrrelevantAttributeEffects,
  setpointsByMode,
} from '../../utils/deviceOutcomes'
import { convertDaysToNumbers, getDayOfWeek, isDayName, type DayName } from '../../utils/weekdays'

/** A schedule as its card edits it. */
export interface ScheduleDraft extends Omit<ScheduleBody, 'time_cause' | 'device_attribute_effects'> {
  /** Of the stored schedule, or of the preset of which this is a copy. */
  id: number | undefined
  is_system_generated: boolean
  time_cause: {
    /** Half a time while it is being typed. */
    time: TimeValue | undefined
    /** In the order of the week. */
    repeat_on: readonly Weekday[]
    /** Days of the record that can't be read: they go back as they came. */
    unknown_days: readonly DayName[]
  }
  device_attribute_effects: readonly DeviceAttributeEffect[]
}

const emptyDraft: ScheduleDraft = {
  id: undefined,
  name: '',
  is_system_generated: false,
  time_cause: { time: undefined, repeat_on: [], unknown_days: [] },
  device_attribute_effects: [],
}

/** What can't be read counts as not chosen. */
export function toDraft(record: ScheduleEvent): ScheduleDraft {
  const days = record.time_cause?.repeat_on ?? []
  return {
    id: record.id,
    name: record.name,
    is_system_generated: record.is_system_generated ?? false,
    time_cause: {
      time: readTime(record.time_cause?.time),
      repeat_on: sortDays(convertDaysToNumbers(days)),
      unknown_days: days.filter((day: string) => !isDayName(day)),
    },
    device_attribute_effects: record.device_attribute_effects.map((effect) => ({
      ...effect,
      target_state: String(effect.target_state),
    })),
  }
}

function readTime(text = '') {
  try {
    return convertMilitaryTimeToTimeValue(text)
  } catch {
    return undefined
  }
}

/** In the order of the week, whatever that of the taps. */
export const sortDays = (days: readonly (number | undefined)[]) =>
  days.filter((day): day is Weekday => day !== undefined).sort((a, b) => a - b)

/** What a new schedule does until something else is chosen. */
export const createDraft = (device: DeviceRecord): ScheduleDraft => ({
  ...emptyDraft,
  device_attribute_effects: objectToDeviceAttributes(
    device.id,
    device.type === 'thermostat'
      ? getInitialDeviceOutcomeAttributes(device.type, true, device)
      : getFirstStates(device.type),
  ),
})

function getFirstStates(type: string): Record<string, string> {
  const schedule = getOutcomeRules(type)?.schedule
  return schedule ? { [schedule.attribute]: schedule.choices[0][0] } : {}
}

type Effects = readonly DeviceAttributeEffect[]

interface Outcome {
  deviceId: number
  attribute: string
  state: string
}

/** Sets one state. With a thermostat's mode come the setpoints that it needs, where `source` has them. */
export function withOutcome(effects: Effects, { deviceId, attribute, state }: Outcome, source: Effects): Effects {
  const isThere = effects.some((effect) => effect.attribute === attribute)
  const changed = isThere
    ? effects.map((effect) => (effect.attribute === attribute ? { ...effect, target_state: state } : effect))
    : [...effects, { device_id: deviceId, attribute, target_state: state }]
  return attribute === 'mode' ? cleanupConflictingSetpoints(changed, state, source) : changed
}

function cleanupConflictingSetpoints(effects: Effects, mode: string, source: Effects): Effects {
  const needed = setpointsByMode[mode]
  // A mode that the app doesn't offer keeps what is there.
  if (!needed) return effects
  const find = (list: Effects, name: string) => list.find(({ attribute }) => attribute === name)
  return [
    ...effects.filter(({ attribute }) => !setpointsByMode.auto?.includes(attribute)),
    ...needed.flatMap((name) => find(effects, name) ?? find(source, name) ?? []),
  ]
}

/** Whether a schedule that was never saved holds anything worth a question. */
export const isBegun = (draft: ScheduleDraft) =>
  !hasSameContent({ ...draft, device_attribute_effects: [] }, emptyDraft) ||
  draft.device_attribute_effects.some(({ attribute, target_state: state }) => neutralStates[attribute] !== state)

const neutralStates: Record<string, string | undefined> = { ...firstScheduledStates, mode: 'off' }

/** The same days, time and outcome, whatever the record's id and name. */
export const hasSameContent = (a: ScheduleDraft, b: ScheduleDraft) => isEqual(getContent(a), getContent(b))

/** What was changed in the card, and the rest as the platform has it. The outcome is one choice, each day another. */
export const mergeDraft = (edit: Edit<ScheduleDraft>, held: ScheduleDraft) =>
  mergeRecord(edit, held, {
    time_cause: (times, heldTimes) => mergeRecord(times, heldTimes, { repeat_on: mergeDays }),
    device_attribute_effects: ({ before, after }, heldEffects) =>
      before.every((effects) => isEqual(getOutcome(effects), getOutcome(after))) ? heldEffects : after,
  })

const mergeDays = mergeEntries((day: Weekday) => day)

function getContent({ id, name, is_system_generated, device_attribute_effects, ...content }: ScheduleDraft) {
  return { ...content, outcome: getOutcome(device_attribute_effects) }
}

/** The states that would be sent, without those for which the mode has no use. */
const getOutcome = (effects: Effects) =>
  Object.fromEntries(
    removeIrrelevantAttributeEffects(effects).map(({ attribute, target_state }) => [attribute, target_state]),
  )

export const getTimeText = ({ time_cause: { time } }: ScheduleDraft) => time && convertTimeValueToMilitaryTime(time)

/** What is sent for a draft; nothing while its time, its days or its outcome are missing. */
export function toScheduleBody(draft: ScheduleDraft, deviceId: number): ScheduleBody | undefined {
  const { time_cause, device_attribute_effects: effects } = draft
  const time = getTimeText(draft)
  if (!time || !time_cause.repeat_on.length || !effects.length) return undefined
  const states = Object.fromEntries(effects.map(({ attribute, target_state }) => [attribute, target_state]))
  return {
    device_attribute_effects: removeIrrelevantAttributeEffects(objectToDeviceAttributes(deviceId, states)),
    name: `createorupdate-event-model-${deviceId}-${Date.now()}`,
    time_cause: { time, repeat_on: [...time_cause.repeat_on.map(getDayOfWeek), ...time_cause.unknown_days] },
  }
}
