import { useFlatListQuery, type PaginatedResponse } from '@habitra/hooks'
import { isEqual } from '@habitra/utils'
import { useQuery, useQueryClient, type InfiniteData } from '@tanstack/react-query'
import { useAtomValue } from 'jotai'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { client, hardlyChanging, urgentAtFirst } from '../../utils/queryClient'
import { changeSurely } from '../../utils/sureWrites'
import { unitInfoQueryKey, unitsApi, useUnitId, type UnitListEntry } from '../../utils/units'
import { useUpdateInfinitePaginatedResponseCallback } from '../cachedLists'
import { useToldMutation } from '../useToldMutation'

export const getUnitsQueryKey = () => ['units'] as const
export const getUnitQueryKey = (unitId: number | undefined) => ['unit', unitId] as const

/** All units of the resident. `age` is how old the list may be when a screen comes to the front. */
export function useUnitsQuery(age: Partial<typeof hardlyChanging> = hardlyChanging) {
  const client = useQueryClient()
  return useFlatListQuery(
    getUnitsQueryKey(),
    async ({ pageParam }) => {
      const data = await unitsApi.getUnits({ page: pageParam })
      // The platform answers again. If the app couldn't find out the current unit during the outage, it tries again.
      if (client.getQueryState(unitInfoQueryKey)?.status === 'error') {
        void client.invalidateQueries({ queryKey: unitInfoQueryKey })
      }
      return data
    },
    { ...age, enabled: useAtomValue(AuthAtom) === 'AUTHENTICATED', refetchInterval: 60_000 },
  )
}

/** Reads the list again, for a unit that the resident may just have got. Gives the earlier list when the read fails. */
export async function readUnitsAgain(): Promise<readonly UnitListEntry[]> {
  const queryKey = getUnitsQueryKey()
  await client.invalidateQueries({ queryKey })
  const list = client.getQueryData<InfiniteData<PaginatedResponse<UnitListEntry>>>(queryKey)
  return list?.pages.flatMap(({ records }) => records) ?? []
}

/** The current unit's entry in the list, undefined until both are known. */
export function useCurrentUnitListType(age?: Partial<typeof hardlyChanging>) {
  const { data: units } = useUnitsQuery(age)
  const unitId = useUnitId()
  return units.find(({ id }) => id === unitId)
}

/** `useCurrentUnitListType` for a screen with settings that another resident of the unit may just have changed. */
export const useFreshUnit = () => useCurrentUnitListType({})

/** The current unit's own record, which tells more than its entry in the list. */
export function useUnitQuery() {
  const unitId = useUnitId()
  return useQuery({
    queryKey: getUnitQueryKey(unitId),
    queryFn: () => unitsApi.getUnit(unitId),
    enabled: Boolean(unitId),
    ...hardlyChanging,
    ...urgentAtFirst,
  })
}

/** Changes fields of the current unit. A failure shows a banner. */
export function useUpdateUnitMutation() {
  const client = useQueryClient()
  const unitId = useUnitId()
  const changeInList = useUpdateInfinitePaginatedResponseCallback(
    getUnitsQueryKey(),
    (unit: UnitListEntry, _index, fields: Partial<UnitListEntry>) =>
      unit.id === unitId ? { ...unit, ...fields } : unit,
    { invalidate: true },
  )
  return useToldMutation({
    subject: 'unit',
    // One after the other: of two changes the later one holds.
    scope: { id: 'unit' },
    mutationFn: (fields: Partial<UnitListEntry>) =>
      changeSurely({
        change: () => unitsApi.updateUnit(fields, unitId),
        id: unitId,
        isChanged: (unit) => isEqual({ ...unit, ...fields }, unit),
        readAll: async () => (await unitsApi.getUnits()).records,
      }),
    onSuccess: (_reply, fields) => {
      // The change holds, also when the units can't be read just now.
      changeInList(fields)
    },
    // Only the reply may have got lost.
    onError: () => void client.invalidateQueries({ queryKey: getUnitsQueryKey() }),
  })
}
