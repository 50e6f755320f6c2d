import type { AnalyticsEvent } from '../../utils/analytics'

export const sabbathModeChanged = (isOn: boolean): AnalyticsEvent => ({
  name: 'sabbath_mode_changed',
  description: `Sabbath Mode set to ${isOn}`,
  uiElement: 'Sabbath Mode - Settings',
})
