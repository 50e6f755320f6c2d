import { useQueryClient, type QueryKey } from '@tanstack/react-query'
import { useCallback, useEffect, useEffectEvent } from 'react'
import { useRefreshOnFocus } from '../../hooks/useRefreshOnFocus'
import { useUnitId } from '../../utils/units'

type GetQueryKey = (unitId: number | undefined) => QueryKey

/** What a feed has read is old once the resident leaves it: the next visit reads it anew. */
export function useForgottenOnLeave(...getQueryKeys: GetQueryKey[]) {
  const client = useQueryClient()
  const unitId = useUnitId()
  const forget = useEffectEvent(() => {
    for (const getQueryKey of getQueryKeys) void client.invalidateQueries({ queryKey: getQueryKey(unitId) })
  })
  useEffect(() => () => forget(), [])
}

/** Reads again each time the feed comes to the front. */
export function useReadOnFocus(getQueryKey: GetQueryKey) {
  const client = useQueryClient()
  const unitId = useUnitId()
  useRefreshOnFocus(
    useCallback(
      () => client.invalidateQueries({ queryKey: getQueryKey(unitId) }, { cancelRefetch: false }),
      [client, getQueryKey, unitId],
    ),
  )
}
