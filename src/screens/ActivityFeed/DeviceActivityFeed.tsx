import { useRoute, type RouteProp } from '@react-navigation/native'
import { TabTheme } from '../../components/AppTheme'
import type { RouteParams } from '../../components/navigation'
import { useToday } from '../../hooks/useToday'
import { getDefaultActivityFeedParams } from '../../utils/units'
import { ActivityFeed } from './ActivityFeed'

/** What one device has done since a week ago. */
export function DeviceActivityFeed() {
  const { id } = useRoute<RouteProp<RouteParams, 'DeviceActivityFeed'>>().params
  return (
    <TabTheme>
      <ActivityFeed filters={{ ...getDefaultActivityFeedParams(useToday()), deviceIds: [id] }} />
    </TabTheme>
  )
}
