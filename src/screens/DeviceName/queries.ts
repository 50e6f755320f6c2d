import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useRetryErrorBanner } from '../../utils/banners'
import { getUnitDevicesQueryKey, updateDevice } from '../../utils/devices'
import { useUnitId } from '../../utils/units'

export function useRenameDeviceMutation() {
  const client = useQueryClient()
  const { showError, withdrawError } = useRetryErrorBanner()
  const queryKey = getUnitDevicesQueryKey(useUnitId())
  return useMutation({
    mutationFn: ({ id, name }: { id: number; name: string }) => updateDevice({ id, name }),
    onMutate: () => withdrawError(),
    onError: () => showError(),
    // After a failure, too: the reply may have got lost, not the name.
    onSettled: () => void client.invalidateQueries({ queryKey }),
  })
}
