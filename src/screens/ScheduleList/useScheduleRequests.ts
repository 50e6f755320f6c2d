import { useOneAtATime } from '@habitra/hooks'
import {
  useCreateScheduleMutation,
  useDeleteScheduleMutation,
  usePatchScheduleMutation,
  useRenewSchedulesMutation,
  type ScheduleChange,
} from '../../hooks/schedules'
import type { ScheduleEvent } from '../../utils/automations'
import { useUnitId } from '../../utils/units'
import { useSchedule } from './ScheduleContext'

interface ScheduleRequests {
  deviceId: number
  /** Of the stored schedule; a new one has none. */
  scheduleId: number | undefined
}

/** Saves and deletes a schedule. Both give whether they have succeeded; the resident has been told either way. */
export function useScheduleRequests({ deviceId, scheduleId }: ScheduleRequests) {
  const unitId = useUnitId()
  const { markAsSaved, markAsSent } = useSchedule()
  const { mutateAsync: create, isPending: isCreating } = useCreateScheduleMutation(deviceId, unitId)
  const { mutateAsync: patch, isPending: isPatching } = usePatchScheduleMutation(deviceId, unitId, scheduleId)
  const { mutateAsync: deleteSchedule, isPending: isDeleting } = useDeleteScheduleMutation(deviceId, unitId, scheduleId)

  const { mutateAsync: renewList, isPending: isReading } = useRenewSchedulesMutation(deviceId, unitId)

  const run = useOneAtATime(true, async (request: () => Promise<unknown>) => {
    try {
      await request()
    } catch {
      return false // The resident has been told, and can try again.
    }
    markAsSaved()
    return true
  })
  return {
    isSaving: isReading || isCreating || isPatching,
    isDeleting,
    /** `isTaken` looks at the newest list: somebody else may have taken the time, and the card then says so. */
    save: async (change: ScheduleChange, isTaken: (schedules: readonly ScheduleEvent[]) => boolean) =>
      run(async () => {
        if (isTaken((await renewList()) ?? [])) throw new Error('[schedules] the time is taken')
        markAsSent()
        return scheduleId === undefined ? create(change()) : patch(change)
      }),
    remove: async () => run(() => deleteSchedule()),
  }
}
