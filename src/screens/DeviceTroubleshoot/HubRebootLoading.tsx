import { useEffect, useEffectEvent, useState } from 'react'
import { useHubQuery } from '../../hooks/hubs'
import { useKeptOpen } from '../../hooks/useKeptOpen'
import type { HubRebootState } from '../../utils/storage'
import { getHubPostRebootScreen } from '../../utils/troubleshooting'
import { useUnitInfo } from '../../utils/units'
import { HubWaitPage } from './HubWaitPage'
import { localeStrings } from './strings'
import { toFailedStep, useTroubleshooting } from './Troubleshoot'
import { useLastSecond, useTick, type useHubWait } from './useHubWait'
import { useTroubleshootRoute } from './useTroubleshootRoute'
import { getHubRebootProgressType, getPercentWaited } from './wait'

// Milliseconds.
const rebootDuration = 300_000
const maxTimeToStartReboot = 120_000
const refetchInterval = 5000

/** These have no button to reboot them by hand. */
const sealedHubs = ['wrenlet', 'lorikin']

interface HubRebootLoadingProps extends Pick<ReturnType<typeof useHubWait>, 'change' | 'end'> {
  wait: HubRebootState
  /** Whether the app was left since the resident asked for the reboot. */
  wasLeft: boolean
}

/** Waits for the hub to go offline and to come back. */
export function HubRebootLoading({ wait, wasLeft, change, end }: HubRebootLoadingProps) {
  const { params, goTo, goToSupport } = useTroubleshootRoute()
  const { setRemoteReboot } = useTroubleshooting()
  const [progress, setProgress] = useState(0)
  const { hub, readAt, isAwaited, isUnseen } = useWatchedHub()
  const wasUnseen = useWasUnseen(isUnseen)
  const isReturning = wasLeft || wasUnseen || params.isReturning
  useKeptOpen()

  const isOffline = hub?.online === false
  const noteOffline = useEffectEvent(() => change((stored) => withOfflineTime(stored, wait)))
  useEffect(() => {
    if (isOffline) noteOffline()
  }, [isOffline])

  const fail = (goOn: () => void) => {
    setRemoteReboot(toFailedStep())
    goOn()
    end()
  }
  useTick(() => {
    if (progress === 100) return
    const waited = getPercentWaited(wait.startTime, Date.now(), rebootDuration)
    const { offlineTime } = wait
    const reboot = { ...waited, isReturning, isOnline: hub?.online, maxTimeToStartReboot, offlineTime }
    const type = getHubRebootProgressType(reboot)
    if (type === 'FAILED_TO_START_REBOOT')
      return fail(sealedHubs.includes(hub?.model ?? '') ? goToSupport : () => goTo('TroubleshootHubManualReboot'))
    if (type === 'REBOOTING') return setProgress(waited.progress)
    if (hub?.online) return setProgress(100)
    // Time is up, but nobody knows yet whether the hub is back: whoever was away saw it offline minutes ago.
    const isOld = hub && Date.now() - readAt > 2 * refetchInterval
    if (isAwaited || isOld) return setProgress(99)
    fail(goToSupport)
  })
  useLastSecond(progress === 100, () => {
    setRemoteReboot({ status: 'success' })
    goTo(getHubPostRebootScreen(params.type, params.attributes))
    end()
  })

  return <HubWaitPage title={localeStrings.rebooting_elipsis} progress={progress} />
}

/** Unless the wait has ended meanwhile, or has its time. */
const withOfflineTime = (stored: HubRebootState | null, { startTime }: HubRebootState) =>
  stored?.startTime === startTime && !stored.offlineTime ? { ...stored, offlineTime: new Date().toISOString() } : stored

/** Whoever was without network may have missed the time in which the hub was offline. */
function useWasUnseen(isUnseen: boolean) {
  const [wasUnseen, setWasUnseen] = useState(isUnseen)
  if (isUnseen && !wasUnseen) setWasUnseen(true)
  return wasUnseen
}

/** The hub as it was read since the wait is in sight: what is remembered from before may be long out of date. */
function useWatchedHub() {
  const { data: unit } = useUnitInfo()
  const { data, dataUpdatedAt, isFetchedAfterMount, isSuccess, isError, fetchStatus } = useHubQuery(unit?.hubId, {
    refetchInterval,
    refetchOnMount: 'always',
  })
  const isPaused = fetchStatus === 'paused'
  const isCurrent = isFetchedAfterMount && !isPaused
  return {
    hub: isCurrent && isSuccess ? data : undefined,
    readAt: dataUpdatedAt,
    isAwaited: !isCurrent,
    isUnseen: isPaused || isError,
  }
}
