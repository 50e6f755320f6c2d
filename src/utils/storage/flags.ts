import { getAsyncStorageBooleanQuery, useAsyncStorageBooleanMutation, useAsyncStorageBooleanQuery } from './booleans'
import { getKeysOf } from './keys'

const onboarded = getKeysOf('onboarded')

export const onboardedQuery = getAsyncStorageBooleanQuery(onboarded)

/** Whether the resident has seen the first tour: the tabs wait for it. */
export const useOnboarded = () => useAsyncStorageBooleanQuery(onboarded)
export const useSetOnboarded = () => useAsyncStorageBooleanMutation(onboarded)

const sabbathMode = getKeysOf('sabbathMode')

export const useSabbathMode = () => useAsyncStorageBooleanQuery(sabbathMode)
export const useSetSabbathMode = () => useAsyncStorageBooleanMutation(sabbathMode)

const tourDismissed = getKeysOf('tourDismissed')

/** Whether the resident has dismissed the tour: the home screen then no longer offers it. */
export const useIsTourDismissed = () => useAsyncStorageBooleanQuery(tourDismissed)
export const useSetTourDismissed = () => useAsyncStorageBooleanMutation(tourDismissed)
