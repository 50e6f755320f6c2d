import { DayList } from '../../components/DayList'
import { useUnitDevicesActivityQuery } from '../../hooks/deviceActivity'
import { useClearDeepLinkOnMount } from '../../hooks/links'
import type { ActivityFeedParams } from '../../utils/units'
import { ActivityItem } from './ActivityItem'

/** What the devices have done in a period. */
export function ActivityFeed({ filters }: { filters: ActivityFeedParams }) {
  const feed = useUnitDevicesActivityQuery(filters)
  useClearDeepLinkOnMount()
  return <DayList {...feed} getTime={({ time }) => time} getKey={({ id }) => String(id)} ItemComponent={ActivityItem} />
}
