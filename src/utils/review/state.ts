import { asyncStorageKeys, concurrentAsyncStorage, useConcurrentAsyncStorage } from '../storage'
import { getAppInstallDate } from './getAppInstallDate'
import { trackedFeatures, withFeatureUse, type AppReviewPromptState, type TrackedFeature } from './promptRule'
import { useCurrentTime } from './time'

const store = concurrentAsyncStorage<AppReviewPromptState>({
  key: asyncStorageKeys.appReviewPromptState,
  schema: async () => (await import('./schema')).schema,
  default: async () => ({
    appInstalledAt: (await getAppInstallDate()).getTime(),
    lastPromptAt: null,
    featureUsage: Object.fromEntries(trackedFeatures.map((feature) => [feature, []])),
  }),
})

export const useAppReviewPromptStateStorage = () => useConcurrentAsyncStorage(store)

/** The record, and a function that adds one use of a feature to it. */
export function useTrackFeatureUsage() {
  const [state, update] = useAppReviewPromptStateStorage()
  const getTime = useCurrentTime()
  const trackFeatureUsage = (feature: TrackedFeature) => {
    const now = getTime()
    update((old) => withFeatureUse(old, feature, now)).catch(reportNothing)
  }
  return [state, trackFeatureUsage] as const
}

/** The same without the record, so that counting a use redraws nothing. */
export function useFeatureCounter() {
  const getTime = useCurrentTime()
  return (feature: TrackedFeature) => {
    const now = getTime()
    store.update((old) => withFeatureUse(old, feature, now)).catch(reportNothing)
  }
}

/** The record, and a function that notes in it that a review was asked for. */
export function useTrackAppReviewResponse() {
  const [state, update] = useAppReviewPromptStateStorage()
  const getTime = useCurrentTime()
  const trackAppReviewResponse = () => {
    const lastPromptAt = getTime()
    update((old) => ({ ...old, lastPromptAt })).catch(reportNothing)
  }
  return [state, trackAppReviewResponse] as const
}

/** If the phone can't store a use or a prompt, only the time of the next prompt changes. */
const reportNothing = () => undefined
