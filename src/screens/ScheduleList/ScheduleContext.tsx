import type { DeviceRecord } from '@habitra/device-kit'
import type { TimeValue } from '@habitra/forms'
import type { Weekday } from '@habitra/native-ui'
import { createContext, useContext, useState, type PropsWithChildren } from 'react'
import type { ScheduleEvent } from '../../utils/automations'
import {
  createDraft,
  hasSameContent,
  isBegun,
  mergeDraft,
  sortDays,
  toDraft,
  withOutcome,
  type ScheduleDraft,
} from './draft'

interface ScheduleProviderProps extends PropsWithChildren {
  device: DeviceRecord
  existingSchedule?: ScheduleEvent
  /** What a new schedule is a copy of. */
  templateSchedule?: ScheduleEvent
}

type ScheduleContextValue = ReturnType<typeof useScheduleEditing>

const ScheduleContext = createContext<ScheduleContextValue | undefined>(undefined)

/** Holds the one schedule that a card shows and edits. */
export const ScheduleProvider = ({ children, ...props }: ScheduleProviderProps) => (
  <ScheduleContext value={useScheduleEditing(props)}>{children}</ScheduleContext>
)

export function useSchedule() {
  const value = useContext(ScheduleContext)
  if (!value) throw new Error('useSchedule must be used within a ScheduleProvider')
  return value
}

interface Editing {
  /** The record that the draft began with. */
  record?: ScheduleEvent
  initial?: ScheduleDraft
  scheduleData: ScheduleDraft
  savedSchedule?: ScheduleDraft
  /** What the last save has sent: the platform may hold it, though the reply got lost. */
  sent?: ScheduleDraft
}

function begin(device: DeviceRecord, record?: ScheduleEvent): Editing {
  const initial = record && toDraft(record)
  return { record, initial, savedSchedule: initial, scheduleData: initial ?? createDraft(device) }
}

const merge = ({ scheduleData, savedSchedule = scheduleData, sent = savedSchedule }: Editing, record: ScheduleDraft) =>
  mergeDraft({ before: [savedSchedule, sent], after: scheduleData }, record)

/** After each save, this phone's or another's, the list brings a new record: the edits are laid over it. */
function follow(held: Editing, fresh: Editing): Editing {
  const isFresh = (known?: ScheduleDraft) => known !== undefined && hasSameContent(fresh.scheduleData, known)
  const isOwn = isFresh(held.savedSchedule) || isFresh(held.sent)
  return { ...fresh, initial: isOwn ? held.initial : fresh.initial, scheduleData: merge(held, fresh.scheduleData) }
}

function useScheduleEditing({ device, existingSchedule, templateSchedule }: ScheduleProviderProps) {
  const [held, setEditing] = useState(() => begin(device, existingSchedule ?? templateSchedule))
  let editing = held
  if (existingSchedule && existingSchedule !== held.record) {
    editing = follow(held, begin(device, existingSchedule))
    setEditing(editing)
  }

  const change = (toChanges: (editing: Editing) => Partial<ScheduleDraft>) =>
    setEditing((current) => ({ ...current, scheduleData: { ...current.scheduleData, ...toChanges(current) } }))
  const setTimeCause = (changes: Partial<ScheduleDraft['time_cause']>) =>
    change(({ scheduleData }) => ({ time_cause: { ...scheduleData.time_cause, ...changes } }))

  const { scheduleData, savedSchedule, sent } = editing
  return {
    scheduleData,
    savedSchedule,
    sent,
    hasUnsavedChanges: savedSchedule ? !hasSameContent(scheduleData, savedSchedule) : isBegun(scheduleData),
    setTime: (time?: TimeValue) => setTimeCause({ time }),
    setRepeatOn: (days: readonly Weekday[]) => setTimeCause({ repeat_on: sortDays(days) }),
    updateSchedule: (deviceId: number, attribute: string, state: string) =>
      change(({ scheduleData: { device_attribute_effects: effects }, initial, savedSchedule: saved }) => {
        const isBack = initial?.device_attribute_effects.some(
          (effect) => effect.attribute === 'mode' && effect.target_state === state,
        )
        const source = (isBack ? initial : saved)?.device_attribute_effects ?? effects
        return { device_attribute_effects: withOutcome(effects, { deviceId, attribute, state }, source) }
      }),
    /** The schedule with what was changed here, and the rest as the record has it. */
    mergeInto: (record: ScheduleEvent) => merge(editing, toDraft(record)),
    markAsSent: () => setEditing((current) => ({ ...current, sent: current.scheduleData })),
    markAsSaved: () => setEditing((current) => ({ ...current, savedSchedule: current.scheduleData })),
  }
}
