import { array, number, object, type Schema } from 'yup'
import { trackedFeatures, type AppReviewPromptState } from './promptRule'

const time = () => number().integer().min(0)
const uses = () => array(time().required()).default([])

export const schema: Schema<AppReviewPromptState> = object({
  appInstalledAt: time().required(),
  lastPromptAt: time().nullable().default(null),
  featureUsage: object(Object.fromEntries(trackedFeatures.map((feature) => [feature, uses()]))).required(),
})
