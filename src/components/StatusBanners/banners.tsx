import { useEffect } from 'react'
import { useFormatDate } from '../../hooks/language'
import {
  useGetDismissedBannerIds,
  useGetIncident,
  useGetServerMaintenance,
  useGetServerStatus,
  useSetDismissedBanner,
} from './queries'
import { StatusBanner } from './StatusBanner'
import { localeStrings } from './strings'
import { findIncident, findMaintenance } from './summary'

const MAINTENANCE_DATE_FORMAT = 'P'
const MAINTENANCE_TIME_FORMAT = 'h:mm a'

/** Announces maintenance of the platform that begins soon or runs. */
export function ScheduledMaintenanceStatusBanner() {
  const { format } = useFormatDate()
  const item = useGetServerMaintenance()
  useForgetDismissals()
  if (!item) return null

  const { future_maintenance_message, current_maintenance_message, formatString } = localeStrings
  const start = new Date(item.scheduled_for)
  const end = new Date(item.scheduled_until)
  const endTime = format(end, MAINTENANCE_TIME_FORMAT)
  if (item.status === 'scheduled')
    return (
      <StatusBanner item={item} color="info">
        {formatString(
          future_maintenance_message,
          format(start, MAINTENANCE_DATE_FORMAT),
          format(start, MAINTENANCE_TIME_FORMAT),
          endTime,
        )}
      </StatusBanner>
    )
  return (
    <StatusBanner item={item} color="warning">
      {formatString(current_maintenance_message, format(end, MAINTENANCE_DATE_FORMAT), endTime)}
    </StatusBanner>
  )
}

/** Tells of trouble on the platform's side. */
export function ServerIncidentBanner() {
  const item = useGetIncident()
  useForgetDismissals()
  if (!item) return null
  return (
    <StatusBanner item={item} color="warning">
      {localeStrings.server_outage_message}
    </StatusBanner>
  )
}

/** Once the page lists nothing relevant, forgets what was dismissed: later items show, whatever their ids. */
function useForgetDismissals() {
  const { data: summary, isFetchedAfterMount } = useGetServerStatus()
  const { data: dismissed = [] } = useGetDismissedBannerIds()
  const { mutate: setDismissed } = useSetDismissedBanner()
  const hasNews = summary && (findIncident(summary, true) ?? findMaintenance(summary, true, Infinity))
  // A summary restored from the last run may be outdated.
  const isOver = isFetchedAfterMount && summary && !hasNews && dismissed.length > 0
  useEffect(() => {
    if (isOver) setDismissed([])
  }, [isOver, setDismissed])
}
