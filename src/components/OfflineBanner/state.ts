export type OfflineBannerState = 'hidden' | 'offline' | 'offline_dismissed' | 'back_online'

/** What the state becomes as trouble comes and goes. */
export function follow(state: OfflineBannerState, isTrouble: boolean): OfflineBannerState {
  const isTold = state === 'offline' || state === 'offline_dismissed'
  if (isTrouble) return isTold ? state : 'offline'
  return isTold ? 'back_online' : state
}

export function dismiss(state: OfflineBannerState): OfflineBannerState {
  if (state === 'offline') return 'offline_dismissed'
  return state === 'back_online' ? 'hidden' : state
}
