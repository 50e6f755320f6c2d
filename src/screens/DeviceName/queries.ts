import { useQueryClient } from '@tanstack/react-query'
import { useToldMutation } from '../../hooks/useToldMutation'
import { getUnitDevices, getUnitDevicesQueryKey, updateDevice } from '../../utils/devices'
import { changeSurely } from '../../utils/sureWrites'
import { useUnitId } from '../../utils/units'

export function useRenameDeviceMutation() {
  const client = useQueryClient()
  const unitId = useUnitId()
  const queryKey = getUnitDevicesQueryKey(unitId)
  return useToldMutation({
    mutationFn: ({ id, name }: { id: number; name: string }) =>
      changeSurely({
        change: () => updateDevice({ id, name }),
        id,
        isChanged: (device) => device.name === name,
        readAll: () => getUnitDevices(unitId),
      }),
    // After a failure, too: nobody may have been able to say what became of the name.
    onSettled: () => void client.invalidateQueries({ queryKey }),
  })
}
