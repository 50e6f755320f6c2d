import { AwayModeDisabledBanner, CommunityWifiBanner } from '../../components/DashboardBanners'
import { ScheduledMaintenanceStatusBanner, ServerIncidentBanner } from '../../components/StatusBanners'
import { ReadFailureBanner } from './ReadFailureBanner'

/** What concerns the whole unit. Each shows only when it has something to say. */
export const Banners = ({ hasWidgets }: { hasWidgets: boolean }) => (
  <>
    <AwayModeDisabledBanner />
    <CommunityWifiBanner />
    <ScheduledMaintenanceStatusBanner />
    <ServerIncidentBanner />
    <ReadFailureBanner hasWidgets={hasWidgets} />
  </>
)
