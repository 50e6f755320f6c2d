import { ExclamationCircleSolid } from '@habitra/icons'
import { Banner, BannerIcon, useTheme } from '@habitra/native-ui'
import { common } from '../../utils/strings'
import { useOfflineBannerContext } from '../OfflineBanner'

/** What shows of the home may be out of date. The missing network has a banner of its own. */
export function HomeUnreachableBanner() {
  const { spacing } = useTheme()
  const { isOnline } = useOfflineBannerContext()
  if (!isOnline) return null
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
