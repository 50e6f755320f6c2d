import { useQuery } from '@tanstack/react-query'
import { createContext, useContext } from 'react'
import { getUnitDevices, getUnitDevicesQueryKey } from '../../utils/devices'

/** The unit in which the editor was opened: a notification can change the current one beneath it. */
export const EditedUnit = createContext<number | undefined>(undefined)

export const useEditedUnitId = () => useContext(EditedUnit)

/** That unit's devices, as they were last read. */
export function useEditedUnitDevices() {
  const unitId = useEditedUnitId()
  return useQuery({
    queryKey: getUnitDevicesQueryKey(unitId),
    queryFn: ({ signal }) => getUnitDevices(unitId, { signal }),
    enabled: false,
  })
}
