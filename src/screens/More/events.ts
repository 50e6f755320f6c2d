import type { AnalyticsEvent } from '../../utils/analytics'

export const settingsClicked: AnalyticsEvent = {
  name: 'settings_clicked',
  description: 'User pressed on Settings - More Menu',
  uiElement: 'Settings - More Menu',
}
