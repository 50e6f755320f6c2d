import type { DeviceRecord } from '@habitra/device-kit'
import { useQueryClient } from '@tanstack/react-query'
import { arrayUpdate } from '../../hooks/cachedLists'
import { useToldMutation } from '../../hooks/useToldMutation'
import { getUnitDevices, getUnitDevicesQueryKey, updateDevice } from '../../utils/devices'
import { changeSurely } from '../../utils/sureWrites'
import { useUnitId } from '../../utils/units'

export function useRenameDeviceMutation(id: number) {
  const client = useQueryClient()
  const unitId = useUnitId()
  const queryKey = getUnitDevicesQueryKey(unitId)
  return useToldMutation({
    subject: `device-name-${id}`,
    // One after the other: of two names the later one holds. Other devices needn't wait for one that hangs.
    scope: { id: `device-name-${id}` },
    mutationFn: (name: string) =>
      changeSurely({
        change: () => updateDevice({ id, name }),
        id,
        isChanged: (device) => device.name === name,
        readAll: () => getUnitDevices(unitId),
      }),
    // Reading the devices may take a while, and the old name would look as if nothing had been saved.
    onSuccess: (_reply, name) =>
      void client.setQueryData<DeviceRecord[]>(
        queryKey,
        (devices) => devices && arrayUpdate(devices, (device) => (device.id === id ? { ...device, name } : device)),
      ),
    // After a failure, too: nobody may have been able to say what became of the name.
    onSettled: () => void client.invalidateQueries({ queryKey }),
  })
}
