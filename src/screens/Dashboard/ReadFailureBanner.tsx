import { ExclamationCircleSolid } from '@habitra/icons'
import { Banner, BannerIcon, useTheme } from '@habitra/native-ui'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useUnitDevicesQuery } from '../../hooks/devices'
import { useHubQuery } from '../../hooks/hubs'
import { useUnitQuery } from '../../hooks/units'
import { useRepeatedReads } from '../../hooks/useRepeatedReads'
import { useUserPreferences } from '../../hooks/userPreferences'
import { common } from '../../utils/strings'
import { useUnitInfo } from '../../utils/units'

/** Without these reads the dashboard is empty or out of date. Says so, and asks again until the platform answers. */
export function ReadFailureBanner({ hasWidgets }: { hasWidgets: boolean }) {
  const { spacing } = useTheme()
  const { isOnline } = useOfflineBannerContext()
  const hasFailed = useHasReadFailure(hasWidgets)
  useRepeatedReads(hasFailed)
  // The missing network has a banner of its own.
  if (!hasFailed || !isOnline) return null
  return (
    <Banner
      color="warning"
      border={false}
      title={common.localeStrings.error_occurred}
      leftDetail={<BannerIcon icon={ExclamationCircleSolid} />}
      style={{ marginBottom: spacing.xs }}
    >
      {common.localeStrings.home_unreachable}
    </Banner>
  )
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
