import type { AnalyticsEvent } from './types'

export const analyticsEvent = (name: string, description: string, uiElement: string): AnalyticsEvent => ({
  name,
  description,
  uiElement,
})
