import type { AnalyticsEvent } from '../../utils/analytics'

/** Counts every save, also of an automation that was there before. */
export const automationSaved: AnalyticsEvent = {
  name: 'create_automation',
  description: 'User pressed Create Automation button',
  uiElement: 'Create Automation Button',
}

export const automationDeletePressed: AnalyticsEvent = {
  name: 'delete_automation',
  description: 'User pressed Delete Automation button',
  uiElement: 'Delete Automation Button',
}
