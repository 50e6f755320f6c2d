import { useOneAtATime } from '@habitra/hooks'
import {
  useCreateScheduleMutation,
  useDeleteScheduleMutation,
  usePatchScheduleMutation,
  type ScheduleChange,
} from '../../hooks/schedules'
import { useUnitId } from '../../utils/units'
import { useSchedule } from './ScheduleContext'

interface ScheduleRequests {
  deviceId: number
  /** Of the stored schedule; a new one has none. */
  scheduleId: number | undefined
}

/** Each gives whether it has succeeded; the resident is told in both cases. */
export function useScheduleRequests({ deviceId, scheduleId }: ScheduleRequests) {
  const unitId = useUnitId()
  const { markAsSaved, markAsSent } = useSchedule()
  const { mutateAsync: create, isPending: isCreating } = useCreateScheduleMutation(deviceId, unitId)
  const { mutateAsync: patch, isPending: isPatching } = usePatchScheduleMutation(deviceId, unitId, scheduleId)
  const { mutateAsync: deleteSchedule, isPending: isDeleting } = useDeleteScheduleMutation(deviceId, unitId, scheduleId)

  const run = useOneAtATime(true, async (request: () => Promise<unknown>) => {
    try {
      await request()
    } catch {
      return false // The mutation has told the resident, who can try again.
    }
    markAsSaved()
    return true
  })
  return {
    isSaving: isCreating || isPatching,
    isDeleting,
    save: async (change: ScheduleChange) => {
      markAsSent()
      return run(() => (scheduleId === undefined ? create(change()) : patch(change)))
    },
    remove: async () => run(() => deleteSchedule()),
  }
}
