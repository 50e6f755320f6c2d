import { useInterval } from '@habitra/hooks'
import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { TroubleshootRouteParams } from '../../components/navigation'
import { useHubRebootState, useSetHubRebootState, type HubRebootState } from '../../utils/storage'
import { useUnitId } from '../../utils/units'

/**
 * The wait for the unit's hub that a screen has begun or goes on with. The phone keeps it, so that it outlasts the end of
 * the app; it ends with its screen.
 */
export function useHubWait(rebootType: HubRebootState['rebootType'], params: TroubleshootRouteParams) {
  const unitId = useUnitId()
  const { data: stored } = useHubRebootState()
  const { mutate: change } = useSetHubRebootState()
  const { getState } = useNavigation()
  const { key } = useRoute()
  const isMounted = useRef(true)
  /** A reply may come after the resident has left or gone on. */
  const isShown = () => isMounted.current && getState()?.routes.at(-1)?.key === key
  // A screen below the next step must not take up the wait that another one begins.
  const [isFollowing, setFollowing] = useState(true)
  const isOurs = isFollowing && stored?.unitId === unitId && stored?.rebootType === rebootType

  const end = () => {
    setFollowing(false)
    if (isOurs) change(null)
  }
  const endWithScreen = useEffectEvent(end)
  useEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
      endWithScreen()
    }
  }, [])

  return {
    wait: isOurs ? stored : undefined,
    begin: () => {
      if (!isShown() || unitId === undefined) return
      setFollowing(true)
      const startTime = new Date().toISOString()
      change({ ...params, unitId, rebootType, startTime })
    },
    change,
    end,
    isShown,
  }
}

/** Calls the function every second while the view shows. */
export function useTick(callback: () => void) {
  const tick = useEffectEvent(callback)
  useEffect(() => tick(), [])
  useInterval(callback, 1000)
}

/** Shows the completed progress for a second. It is over with the view. */
export function useLastSecond(isOver: boolean, callback: () => void) {
  const goOn = useEffectEvent(callback)
  useEffect(() => {
    if (!isOver) return
    const timer = setTimeout(() => goOn(), 1000)
    return () => clearTimeout(timer)
  }, [isOver])
}
