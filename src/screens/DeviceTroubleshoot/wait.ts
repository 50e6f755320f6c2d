type Time = Date | string | number

/** How much of a wait is over: whole per cents, and the milliseconds since it began. */
export function getPercentWaited(startTime: Time, now: Time, totalMilliseconds: number) {
  const diffMilliseconds = new Date(now).getTime() - new Date(startTime).getTime()
  return { progress: limit(Math.trunc((diffMilliseconds / totalMilliseconds) * 100)), diffMilliseconds }
}

const limit = (percent: number) => Math.min(Math.max(percent, 0), 100)

export type HubRebootProgressType = 'REBOOTING' | 'FINISHED' | 'FAILED_TO_START_REBOOT'

interface HubReboot {
  /** Whether the app was away meanwhile: it may then have missed the time in which the hub was offline. */
  isReturning?: boolean
  isOnline?: boolean
  diffMilliseconds: number
  /** Until then the hub has to have gone offline. */
  maxTimeToStartReboot: number
  /** When it was first seen offline. */
  offlineTime?: string
  progress: number
}

export function getHubRebootProgressType({
  isReturning,
  isOnline,
  diffMilliseconds,
  maxTimeToStartReboot,
  offlineTime,
  progress,
}: HubReboot): HubRebootProgressType {
  const hasNotStarted = isOnline && !offlineTime
  if (!isReturning && hasNotStarted && diffMilliseconds >= maxTimeToStartReboot) return 'FAILED_TO_START_REBOOT'
  return progress >= 100 || (isOnline && offlineTime) ? 'FINISHED' : 'REBOOTING'
}
