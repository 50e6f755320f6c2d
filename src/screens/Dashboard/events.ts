import type { AnalyticsEvent } from '../../utils/analytics'

export const unstableConnectionBannerShown: AnalyticsEvent = {
  name: 'unstable_connection_banner',
  description: 'User received unstable connection banner',
  uiElement: 'Dashboard banner',
}
