import { DayList } from '../../components/DayList'
import { getDevicesActivitiesQueryKey, useUnitDevicesActivityQuery } from '../../hooks/deviceActivity'
import { useClearDeepLinkOnMount, type ActivityFeedParams } from '../../hooks/links'
import { ActivityItem } from './ActivityItem'
import { useForgottenOnLeave, useReadOnFocus } from './useFreshFeed'

/** What the devices have done in a period. */
export function ActivityFeed({ filters }: { filters: ActivityFeedParams }) {
  const feed = useUnitDevicesActivityQuery(filters)
  useClearDeepLinkOnMount()
  useReadOnFocus(getDevicesActivitiesQueryKey)
  useForgottenOnLeave(getDevicesActivitiesQueryKey)
  return <DayList {...feed} getTime={({ time }) => time} getKey={({ id }) => String(id)} ItemComponent={ActivityItem} />
}
