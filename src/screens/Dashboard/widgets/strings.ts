import { localise } from '../../../utils/localeStrings'

export const english = {
  broadcasts_title: 'Broadcasts',
  create_new_service_request: 'Create new Service Request',
  open: 'Open',
  closed: 'Closed',
  submitted: 'Submitted {0}',
}

export const spanish: Record<keyof typeof english, string> = {
  broadcasts_title: 'Transmisiones',
  create_new_service_request: 'Crear nueva Solicitud de Servicio',
  open: 'Abierto',
  closed: 'Cerrado',
  submitted: 'Enviado {0}',
}

export const localeStrings = localise(english, spanish)
