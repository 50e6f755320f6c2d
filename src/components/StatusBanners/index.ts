export { ScheduledMaintenanceStatusBanner, ServerIncidentBanner } from './banners'
export { useSetDismissedBanner } from './queries'
