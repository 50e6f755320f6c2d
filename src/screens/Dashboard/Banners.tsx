import { drawEach } from '@habitra/native-ui'
import { AwayModeDisabledBanner, CommunityWifiBanner } from '../../components/DashboardBanners'
import { ScheduledMaintenanceStatusBanner, ServerIncidentBanner } from '../../components/StatusBanners'
import { ReadFailureBanner } from './ReadFailureBanner'

const banners = [AwayModeDisabledBanner, CommunityWifiBanner, ScheduledMaintenanceStatusBanner, ServerIncidentBanner]

/** What concerns the whole unit. Each shows only when it has something to say. */
export const Banners = ({ hasWidgets }: { hasWidgets: boolean }) => (
  <>
    {drawEach(banners, (Banner, index) => (
      <Banner key={index} />
    ))}
    <ReadFailureBanner hasWidgets={hasWidgets} />
  </>
)
