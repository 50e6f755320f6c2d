import { useQuery } from '@tanstack/react-query'
import { filterOnlyScheduleEvents, getAutomations, sortByName } from '../../utils/automations'
import { useUnitId } from '../../utils/units'

export const getDeviceEventsQueryKey = (deviceId: number | undefined) => ['deviceEvents', deviceId] as const

/** The schedules of one device. */
export function useDeviceEventsQuery(deviceId: number | undefined) {
  const unitId = useUnitId()
  return useQuery({
    queryKey: getDeviceEventsQueryKey(deviceId),
    queryFn: async () => {
      const automations = await getAutomations(unitId)
      return automations.filter((record) => deviceId && filterOnlyScheduleEvents(record, deviceId)).sort(sortByName)
    },
    enabled: Boolean(unitId && deviceId),
  })
}
