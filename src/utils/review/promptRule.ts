const DAY = 24 * 60 * 60 * 1000

/** How often each feature must have been used before the resident can have an opinion of the app. */
const requiredUses = {
  thermostatScheduling: { uses: 1, within: Infinity },
  residentCodes: { uses: 1, within: Infinity },
  deliveryCodes: { uses: 1, within: Infinity },
  triggeredScenes: { uses: 3, within: 7 * DAY },
  thermostatAdjustments: { uses: 4, within: 7 * DAY },
  toggledShadesOrGarageDoors: { uses: 4, within: 7 * DAY },
  toggledLocks: { uses: 7, within: 7 * DAY },
}

export type TrackedFeature = keyof typeof requiredUses

export const trackedFeatures = Object.keys(requiredUses) as TrackedFeature[]

/** All times in milliseconds since the epoch. */
export interface AppReviewPromptState {
  appInstalledAt: number
  lastPromptAt: number | null
  /** When each feature was used, the latest last. */
  featureUsage: Partial<Record<TrackedFeature, number[]>>
}

export const shouldPromptForReview = (
  now: number,
  { appInstalledAt, lastPromptAt, featureUsage }: AppReviewPromptState,
) =>
  now - appInstalledAt >= 3 * DAY &&
  (lastPromptAt === null || now - lastPromptAt >= 30 * DAY) &&
  trackedFeatures.some((feature) => {
    const { uses, within } = requiredUses[feature]
    return (featureUsage[feature] ?? []).filter((time) => time >= now - within).length >= uses
  })

const REMEMBERED_USES = 10

export const withFeatureUse = (
  state: AppReviewPromptState,
  feature: TrackedFeature,
  now: number,
): AppReviewPromptState => ({
  ...state,
  featureUsage: {
    ...state.featureUsage,
    [feature]: [...(state.featureUsage[feature] ?? []), now].slice(-REMEMBERED_USES),
  },
})
