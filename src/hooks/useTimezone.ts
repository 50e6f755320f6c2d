import { tzOffset } from '@date-fns/tz/tzOffset'
import { useQuery } from '@tanstack/react-query'
import { getCommunityTimezone } from '../utils/property'
import { hardlyChanging } from '../utils/queryClient'
import { useUnitId } from '../utils/units'

/** Without a name the toolkit takes the device's own time zone. */
const isKnown = (timezone: string | undefined) => Boolean(timezone) && !Number.isNaN(tzOffset(timezone, new Date()))

/** While it isn't known, or there is none, the phone's clock counts. */
export type Timezone = string | null | undefined

/**
 * The first of these time zones that the device knows, else that of the community; null where there is none. Undefined until
 * it has been found, as while the records that name one are absent.
 */
export function useTimezone(named: readonly (string | undefined)[] | undefined): Timezone {
  const unitId = useUnitId()
  const timezone = named?.find(isKnown)
  const community = useQuery({
    ...hardlyChanging,
    queryKey: ['community-timezone', unitId],
    queryFn: () => getCommunityTimezone(unitId),
    enabled: Boolean(unitId && named && !timezone),
  })
  if (timezone || !named) return timezone
  if (community.data !== undefined) return isKnown(community.data) ? community.data : null
  return community.failureCount > 0 || community.isPaused ? null : undefined
}
