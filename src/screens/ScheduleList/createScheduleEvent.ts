import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { getDeviceTypeForAnalytics } from '../../components/DeviceCards'
import type { RouteParams } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { logEvent, onPressCreateScheduleEventData } from '../../utils/analytics'
import type { ScheduleEvent } from '../../utils/automations'

type Listener = (template?: ScheduleEvent) => void

const listeners = new Set<Listener>()

/**
 * Asks the open list for a new card, which begins as a copy of `template`. The list has the card when this returns. A tab
 * below may still have another device's list: the list that was opened last is on top.
 */
export const emitCreateSchedule = (template?: ScheduleEvent) => [...listeners].at(-1)?.(template)

export function subscribeToCreateSchedule(listener: Listener) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** What the add button does: a new card, or first the choice of a preset, for a thermostat that has some. */
export function useOnAddSchedule(presets: ScheduleEvent[] = []) {
  const { params } = useRoute<RouteProp<RouteParams, 'ScheduleList'>>()
  const { navigate } = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const add = () => {
    logEvent(onPressCreateScheduleEventData(getDeviceTypeForAnalytics(params.deviceType)))
    if (params.deviceType === 'thermostat' && presets.length) {
      navigate('CreateScheduleOptions', { ...params, schedules: presets })
    } else emitCreateSchedule()
  }
  return () => unavailableOffline(add)
}
