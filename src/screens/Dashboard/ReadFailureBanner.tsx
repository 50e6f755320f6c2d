import { HomeUnreachableBanner } from '../../components/DashboardBanners'
import { useUnitDevicesQuery } from '../../hooks/devices'
import { useHubQuery } from '../../hooks/hubs'
import { useUnitQuery } from '../../hooks/units'
import { useRepeatedReads } from '../../hooks/useRepeatedReads'
import { useUserPreferences } from '../../hooks/userPreferences'
import { useUnitInfo } from '../../utils/units'

/** Without these reads the dashboard is empty or out of date. Says so, and asks again until the platform answers. */
export function ReadFailureBanner({ hasWidgets }: { hasWidgets: boolean }) {
  const hasFailed = useHasReadFailure(hasWidgets)
  useRepeatedReads(hasFailed)
  return hasFailed && <HomeUnreachableBanner />
}

interface Read {
  data: unknown
  isError: boolean
  isFetched: boolean
  failureCount: number
}

/** Also while a read is being retried. A single failure doesn't count: the next try usually succeeds. */
const hasFailed = ({ data, isError, isFetched, failureCount }: Read) =>
  isError || failureCount > 1 || (isFetched && data === undefined)

function useHasReadFailure(hasWidgets: boolean) {
  const { data: unit } = useUnitInfo()
  const devices = useUnitDevicesQuery({
    select: () => true,
    notifyOnChangeProps: ['data', 'isError', 'isFetched', 'failureCount'],
  })
  const layout = useUserPreferences()
  const unitRead = useUnitQuery()
  const hubRead = useHubQuery(unit?.hubId)
  // These two only matter to a new dashboard, whose first widgets depend on them.
  return [devices, layout].some(hasFailed) || (!hasWidgets && [unitRead, hubRead].some(hasFailed))
}
