/*
 * Describes the event that the rent card logs on each press.
 */
import type { AnalyticsEvent } from '../../utils/analytics'

export const rentPayPressed: AnalyticsEvent = {
  name: 'rent_pay_pressed',
  description: 'User pressed rent pay launch button',
  uiElement: 'Dashboard - Rent Pay',
}
