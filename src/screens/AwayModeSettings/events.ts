import type { AnalyticsEvent } from '../../utils/analytics'

const uiElement = 'AwayModeSettings'

export const logAwayModeEditAbandonedEventData: AnalyticsEvent = {
  name: 'away_edit_abandoned',
  description: 'User abandoned Away Mode edit',
  uiElement,
}
export const logAwayModeEditCompletedEventData: AnalyticsEvent = {
  name: 'away_edit_complete',
  description: 'User completed Away Mode edit',
  uiElement,
}
