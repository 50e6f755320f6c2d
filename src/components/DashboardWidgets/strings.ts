import { localise } from '../../utils/localeStrings'

export const english = {
  no_scenes: 'No Scenes set up yet',
  no_messages: 'No Messages yet',
  no_service_requests: 'No Service Requests yet',
  no_packages: 'No Packages yet',
  no_amenities: 'No Reservations yet',
}

export const spanish: Record<keyof typeof english, string> = {
  no_scenes: 'Aún no hay Ambientes configurados',
  no_messages: 'Aún no hay mensajes',
  no_service_requests: 'Aún no hay Solicitudes de Servicio',
  no_packages: 'Aún no hay Paquetes',
  no_amenities: 'Aún no hay Reservaciones',
}

export const localeStrings = localise(english, spanish)
