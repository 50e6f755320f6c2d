import { useNavigation, useRoute, type NavigationProp, type RouteProp } from '@react-navigation/native'
import { endOfDay, isSameDay, isToday, parseISO } from 'date-fns'
import { useEffect, useEffectEvent, useState } from 'react'
import type { ActivityTabRoutes } from '../../components/navigation'
import { useOnAppToForeground } from '../../hooks/useOnAppToForeground'
import { useToday } from '../../hooks/useToday'
import { getDefaultActivityFeedParams } from '../../utils/units'
import { ActivityFeed } from './ActivityFeed'

/** The feed of the home's devices. Its period and its devices are the route's parameters, which the filters change. */
export function MainActivityFeed() {
  const { setParams } = useNavigation<NavigationProp<ActivityTabRoutes, 'ActivityFeed'>>()
  const { params } = useRoute<RouteProp<ActivityTabRoutes, 'ActivityFeed'>>()
  const period = params && `${params.start} ${params.end}`
  // The tabs set it when they open, and this one may be drawn for the first time on a later day.
  const [set, setSet] = useState({ period, at: params ? parseISO(params.end) : new Date() })
  if (set.period !== period) setSet({ period, at: new Date() })

  // A feed until today goes on when it is left open over midnight, and when midnight comes later after a flight.
  const today = useToday()
  const endOfToday = endOfDay(today)
  const end = params && parseISO(params.end)
  const hasEnded = end !== undefined && end < endOfToday && isSameDay(set.at, end)
  const goOn = useEffectEvent(() => setParams({ end: endOfToday.toISOString() }))
  useEffect(() => {
    if (hasEnded) goOn()
  }, [hasEnded])
  // "Today" would end yesterday for somebody who comes back in the morning.
  useOnAppToForeground(() => {
    if (!isToday(set.at)) setParams(getDefaultActivityFeedParams())
  })
  return params ? <ActivityFeed filters={params} /> : null
}
