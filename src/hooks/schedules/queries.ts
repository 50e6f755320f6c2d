import { useQuery } from '@tanstack/react-query'
import {
  createSchedule,
  deleteSchedule,
  filterOnlyScheduleEvents,
  getAutomations,
  patchSchedule,
  sortByName,
  type AutomationBody,
} from '../../utils/automations'
import { useFeatureCounter } from '../../utils/review'
import { useUnitId } from '../../utils/units'
import { useAutomationMutation, withoutRecord, withRecord } from '../useAutomationMutation'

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

/** The feature's name is older than the schedules of other devices. */
function useCounted() {
  const countUse = useFeatureCounter()
  return async <Reply>(request: Promise<Reply>) => {
    const reply = await request
    countUse('thermostatScheduling')
    return reply
  }
}

export function useCreateScheduleMutation(deviceId: Id, unitId: Id) {
  const counted = useCounted()
  return useAutomationMutation({
    queryKey: getDeviceEventsQueryKey(deviceId),
    name: 'useCreateScheduleMutation',
    request: (schedule: AutomationBody) => counted(createSchedule({ unitId }, schedule)),
    change: withRecord,
    done: 'schedule_saved_success',
    failed: 'schedule_create_error',
  })
}

export function usePatchScheduleMutation(deviceId: Id, unitId: Id, automationId: Id) {
  const counted = useCounted()
  return useAutomationMutation({
    queryKey: getDeviceEventsQueryKey(deviceId),
    name: 'usePatchScheduleMutation',
    request: (schedule: AutomationBody) => counted(patchSchedule({ unitId, automationId }, schedule)),
    change: withRecord,
    done: 'schedule_saved_success',
    failed: 'schedule_update_error',
  })
}

export const useDeleteScheduleMutation = (deviceId: Id, unitId: Id, automationId: Id) =>
  useAutomationMutation<void, unknown>({
    queryKey: getDeviceEventsQueryKey(deviceId),
    name: 'useDeleteScheduleMutation',
    request: () => deleteSchedule({ unitId, automationId }),
    change: (schedules) => withoutRecord(schedules, automationId),
    done: 'schedule_deleted_success',
    failed: 'schedule_delete_error',
  })
