import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import {
  createSchedule,
  deleteSchedule,
  filterOnlyScheduleEvents,
  getAutomation,
  getAutomations,
  getDeviceSchedules,
  getSentAutomations,
  patchSchedule,
  sortByName,
  type ScheduleBody,
  type ScheduleEvent,
} from '../../utils/automations'
import { readForSave } from '../../utils/edits'
import { useFeatureCounter } from '../../utils/review'
import { changeOrCreateSurely, deleteSurely } from '../../utils/sureWrites'
import { briefly } from '../../utils/timeLimit'
import { useUnitId } from '../../utils/units'
import { useAutomationMutation, withoutRecord, withRecord } from '../useAutomationMutation'
import { useSureCreation } from '../useSureCreation'

type Id = number | undefined

export const getDeviceEventsQueryKey = (deviceId: Id) => ['deviceEvents', deviceId] as const

/** The schedules of one device of the current unit. */
export function useDeviceEventsQuery(deviceId: Id) {
  const unitId = useUnitId()
  return useQuery({
    queryKey: getDeviceEventsQueryKey(deviceId),
    queryFn: async () => (deviceId ? (await getDeviceSchedules(unitId, deviceId)).sort(sortByName) : []),
    enabled: Boolean(unitId && deviceId),
  })
}

/** Tells what has become of a save: what can't be read makes no difference. */
async function readSchedules(unitId: Id, deviceId: Id) {
  const automations = await getAutomations(unitId)
  return automations.filter((record) => deviceId && filterOnlyScheduleEvents(record, deviceId)).sort(sortByName)
}

/** Lists the schedules as they are now. Resolves with nothing when that fails: a save can do without. */
export function useRenewSchedulesMutation(deviceId: Id, unitId: Id) {
  const client = useQueryClient()
  return useMutation({
    mutationFn: async () => {
      const schedules = await briefly(readSchedules(unitId, deviceId))
      if (schedules) client.setQueryData(getDeviceEventsQueryKey(deviceId), schedules)
      return schedules
    },
  })
}

/** The feature's name is older than the schedules of other devices. */
function useCounted() {
  const countUse = useFeatureCounter()
  return async <Reply>(request: Promise<Reply>) => {
    const reply = await request
    countUse('thermostatScheduling')
    return reply
  }
}

interface Place {
  deviceId: Id
  unitId: Id
}

const creationOf = (schedule: ScheduleBody, { deviceId, unitId }: Place) => ({
  create: () => createSchedule({ unitId }, schedule),
  name: schedule.name,
  known: [],
  readAll: () => readSchedules(unitId, deviceId),
})

const changeSchedule = (schedule: ScheduleBody, automationId: Id, place: Place) =>
  changeOrCreateSurely({
    ...creationOf(schedule, place),
    change: () => patchSchedule({ unitId: place.unitId, automationId }, schedule),
    id: automationId,
    isChanged: ({ name }) => name === schedule.name,
  })

export function useCreateScheduleMutation(deviceId: Id, unitId: Id) {
  const counted = useCounted()
  const createOnce = useSureCreation<ScheduleEvent>()
  const place = { deviceId, unitId }
  return useAutomationMutation({
    queryKey: getDeviceEventsQueryKey(deviceId),
    name: 'useCreateScheduleMutation',
    request: (schedule: ScheduleBody) =>
      counted(createOnce({ ...creationOf(schedule, place), update: (id) => changeSchedule(schedule, id, place) })),
    change: withRecord,
    done: 'schedule_saved_success',
    failed: 'schedule_create_error',
  })
}

/** The schedule that is sent, worked out from what the platform holds of it; from nothing once somebody has deleted it. */
export type ScheduleChange = (stored?: ScheduleEvent) => ScheduleBody

export function usePatchScheduleMutation(deviceId: Id, unitId: Id, automationId: Id) {
  const counted = useCounted()
  return useAutomationMutation({
    queryKey: getDeviceEventsQueryKey(deviceId),
    name: 'usePatchScheduleMutation',
    id: automationId,
    request: async (change: ScheduleChange) => {
      const stored = await readForSave((options) => getAutomation({ unitId, automationId }, options))
      return counted(changeSchedule(change(stored), automationId, { deviceId, unitId }))
    },
    change: withRecord,
    done: 'schedule_saved_success',
    failed: 'schedule_update_error',
  })
}

export const useDeleteScheduleMutation = (deviceId: Id, unitId: Id, automationId: Id) =>
  useAutomationMutation<void, unknown>({
    queryKey: getDeviceEventsQueryKey(deviceId),
    name: 'useDeleteScheduleMutation',
    id: automationId,
    request: () =>
      deleteSurely({
        remove: () => deleteSchedule({ unitId, automationId }),
        id: automationId,
        readSent: () => getSentAutomations(unitId),
      }),
    change: (schedules) => withoutRecord(schedules, automationId),
    done: 'schedule_deleted_success',
    failed: 'schedule_delete_error',
  })
