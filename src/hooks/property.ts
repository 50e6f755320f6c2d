import { useQuery, type UseQueryOptions } from '@tanstack/react-query'
import { hardlyChanging } from '../utils/queryClient'
import { propertyApi, type Property } from '../utils/property'
import { useUnitQuery } from './units'

export const getPropertyQueryKey = (groupId: number | undefined) => ['group', { groupId }] as const

/** `groupId` stands in the unit's own record. */
export const usePropertyQuery = (
  groupId: number | undefined,
  options?: Omit<UseQueryOptions<Property>, 'queryKey' | 'queryFn'>,
) =>
  useQuery({
    queryKey: getPropertyQueryKey(groupId),
    queryFn: () => propertyApi.getProperty(groupId),
    enabled: Boolean(groupId),
    ...hardlyChanging,
    ...options,
  })

/** Whether the current unit can have a security system. */
export function useResidentSecuritySupported() {
  const { data: unit } = useUnitQuery()
  const { data: property } = usePropertyQuery(unit?.data.group_id)
  return property?.resident_security === true
}
