import { useQuery, useQueryClient } from '@tanstack/react-query'
import {
  createSchedule,
  deleteSchedule,
  filterOnlyScheduleEvents,
  getAutomations,
  patchSchedule,
  sortByName,
  type AutomationBody,
  type ScheduleEvent,
} from '../../utils/automations'
import { useFeatureCounter } from '../../utils/review'
import { useUnitId } from '../../utils/units'
import { useToldMutation, type ToldRequest } from '../useToldMutation'

type Id = number | undefined

export const getDeviceEventsQueryKey = (deviceId: Id) => ['deviceEvents', deviceId] as const

/** The schedules of one device, by default of the current unit. */
export function useDeviceEventsQuery(deviceId: Id, ofUnit?: number) {
  const currentUnitId = useUnitId()
  const unitId = ofUnit ?? currentUnitId
  return useQuery({
    queryKey: getDeviceEventsQueryKey(deviceId),
    queryFn: async () => {
      const automations = await getAutomations(unitId)
      return automations.filter((record) => deviceId && filterOnlyScheduleEvents(record, deviceId)).sort(sortByName)
    },
    enabled: Boolean(unitId && deviceId),
  })
}

interface ScheduleRequest<Variables, Reply> extends Omit<ToldRequest<Variables, Reply>, 'queryKey' | 'onSuccess'> {
  /** Puts the reply among the device's schedules. */
  change: (schedules: ScheduleEvent[], reply: Reply) => ScheduleEvent[]
}

function useScheduleMutation<Variables, Reply>(
  deviceId: Id,
  { change, ...request }: ScheduleRequest<Variables, Reply>,
) {
  const client = useQueryClient()
  const queryKey = getDeviceEventsQueryKey(deviceId)
  return useToldMutation({
    ...request,
    queryKey,
    onSuccess: (reply) =>
      client.setQueryData<ScheduleEvent[]>(queryKey, (schedules) => schedules && change(schedules, reply)),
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

const without = (schedules: ScheduleEvent[], id: Id) => schedules.filter((schedule) => schedule.id !== id)
const withSchedule = (schedules: ScheduleEvent[], schedule: ScheduleEvent) =>
  [...without(schedules, schedule.id), schedule].sort(sortByName)

export function useCreateScheduleMutation(deviceId: Id, unitId: Id) {
  const counted = useCounted()
  return useScheduleMutation(deviceId, {
    name: 'useCreateScheduleMutation',
    request: (schedule: AutomationBody) => counted(createSchedule({ unitId }, schedule)),
    change: withSchedule,
    done: 'schedule_saved_success',
    failed: 'schedule_create_error',
  })
}

export function usePatchScheduleMutation(deviceId: Id, unitId: Id, automationId: Id) {
  const counted = useCounted()
  return useScheduleMutation(deviceId, {
    name: 'usePatchScheduleMutation',
    request: (schedule: AutomationBody) => counted(patchSchedule({ unitId, automationId }, schedule)),
    change: withSchedule,
    done: 'schedule_saved_success',
    failed: 'schedule_update_error',
  })
}

export const useDeleteScheduleMutation = (deviceId: Id, unitId: Id, automationId: Id) =>
  useScheduleMutation<void, unknown>(deviceId, {
    name: 'useDeleteScheduleMutation',
    request: () => deleteSchedule({ unitId, automationId }),
    change: (schedules) => without(schedules, automationId),
    done: 'schedule_deleted_success',
    failed: 'schedule_delete_error',
  })
