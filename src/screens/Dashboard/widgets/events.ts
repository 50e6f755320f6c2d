import type { AnalyticsEvent } from '../../../utils/analytics'

export const serviceRequestCreated: AnalyticsEvent = {
  name: 'service_request_created',
  description: 'A user clicks on the create service request menu option from the widget.',
  uiElement: 'service_request_created',
}

export const accessCodeWidgetPressed: AnalyticsEvent = {
  name: 'access_code_widget_pressed',
  description: 'Resident tapped a card on access codes widget',
  uiElement: 'Access Codes Widget',
}
