import { localise } from '../../utils/localeStrings'

/** The same in both languages. */
const outcomes = {
  created: 'Service Request created',
  create_failed: 'Error creating Service Request',
  comment_failed: 'Error sending Service Request comment',
  rated: 'Service Request feedback submitted',
  rate_failed: 'Error submitting Service Request feedback',
  reopened: 'Service Request reopened',
  reopen_failed: 'Error reopening Service Request',
  preference_updated: 'Appointment preference updated',
  preference_failed: 'Error updating appointment preferences',
}

export const english = {
  ...outcomes,
  created_as_first_sent: 'Service Request created as first sent. Please add your changes in a comment.',
  open_requests: 'Open requests',
  closed_requests: 'Closed requests',
  sr_new_comment: 'New comment added by {0} {1}',
  sr_created_activity: '#{0} created by {1} {2}',
  sr_closed_to_open_activity: '{0} #{1} changed from Closed to Open by {2} {3}',
  sr_open_to_closed_activity: '{0} #{1} changed from Open to Closed by {2} {3}',
  resident: 'Resident',
}

export const spanish: Record<keyof typeof english, string> = {
  ...outcomes,
  created_as_first_sent:
    'Solicitud de Servicio creada como se envió primero. Agrega tus cambios en un comentario, por favor.',
  open_requests: 'Solicitudes Abiertas',
  closed_requests: 'Solicitudes Cerradas',
  sr_new_comment: 'Comentario nuevo agregado por {0} {1}',
  sr_created_activity: '#{0} creado por {1} {2}',
  sr_closed_to_open_activity: '{0} #{1} cambiado de Cerrado a Abierto por {2} {3}',
  sr_open_to_closed_activity: '{0} #{1} cambiado de Abierto a Cerrado por {2} {3}',
  resident: 'Residente',
}

export const localeStrings = localise(english, spanish)
