import { localise } from '../../../utils/localeStrings'

export const english = {
  broadcasts_title: 'Broadcasts',
  create_new_service_request: 'Create new Service Request',
  submitted: 'Submitted {0}',
  reservation_submitted: 'Submitted {0}',
  make_reservation: 'Make Reservation',
  today: 'TODAY',
  my_residence: 'My Residence',
  resident_access_code: 'Resident Access Code',
  code_hidden: 'Access Code hidden',
  tap_to_show: 'Double-tap to show Access Code',
  tap_to_hide: 'Double-tap to hide Access Code',
  access_pass: 'Access Pass',
  play_scene: 'Play {0} scene',
}

export const spanish: Record<keyof typeof english, string> = {
  broadcasts_title: 'Transmisiones',
  create_new_service_request: 'Crear nueva Solicitud de Servicio',
  submitted: 'Enviado {0}',
  reservation_submitted: 'Solicitada {0}',
  make_reservation: 'Hacer Reservación',
  today: 'HOY',
  my_residence: 'Mi Residencia',
  resident_access_code: 'Código de Acceso para Residentes',
  code_hidden: 'Código de Acceso oculto',
  tap_to_show: 'Toca dos veces para mostrar el Código de Acceso',
  tap_to_hide: 'Toca dos veces para ocultar el Código de Acceso',
  access_pass: 'Pase de acceso',
  play_scene: 'Reproducir ambiente {0}',
}

export const localeStrings = localise(english, spanish)
