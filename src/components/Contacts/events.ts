import type { AnalyticsEvent } from '../../utils/analytics'

const uiElement = 'Access tab - New Guest code form'

export const allowContactsPermissionEventData: AnalyticsEvent = {
  name: 'allow_contacts_permission',
  description: 'Resident allowed access to contacts permission',
  uiElement,
}
export const importContactsEventData: AnalyticsEvent = {
  name: 'import_contacts',
  description: 'Resident imported contacts into Tovrin',
  uiElement,
}
export const importedContactUsedEventData: AnalyticsEvent = {
  name: 'use_imported_contact',
  description: 'Resident used an imported contact for a guest access code',
  uiElement,
}
