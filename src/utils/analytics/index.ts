export * from './events'
export { logEvent, logFailureEvent } from './logEvent'
export type { AnalyticsEvent, AnalyticsFailureEvent } from './types'
export { widgetEvent } from './widgetEvent'
