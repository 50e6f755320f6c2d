import { localise } from '../../utils/localeStrings'
import { a11y, common } from '../../utils/strings'

const shared = (
  { create_new, add_to_dashboard, remove_from_dashboard, manage_dashboard_label }: typeof common.english,
  { open_menu_a11y_label }: typeof a11y.english,
) => ({
  open_menu_a11y_label,
  create_new,
  dashboard_add: add_to_dashboard,
  dashboard_remove: remove_from_dashboard,
  manage_dashboard: manage_dashboard_label,
})

export const english = {
  ...shared(common.english, a11y.english),
  no_scenes: 'No Scenes set up yet',
  no_messages: 'No Messages yet',
  no_service_requests: 'No Service Requests yet',
  no_packages: 'No Packages yet',
  no_amenities: 'No Reservations yet',
}

export const spanish: Record<keyof typeof english, string> = {
  ...shared(common.spanish, a11y.spanish),
  no_scenes: 'Aún no hay Ambientes configurados',
  no_messages: 'Aún no hay mensajes',
  no_service_requests: 'Aún no hay Solicitudes de Servicio',
  no_packages: 'Aún no hay Paquetes',
  no_amenities: 'Aún no hay Reservaciones',
}

export const localeStrings = localise(english, spanish)
