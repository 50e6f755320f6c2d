import { localise } from '../../../utils/localeStrings'

export const english = {
  submitted_at_label: 'Submitted {0}',
  sr_empty_title: 'No Service Requests Active',
  sr_empty_text:
    "Use Service Requests to get in touch with your community's staff for help with maintenance issues and administrative requests",
  closed_sr_list_empty: 'Any closed Service Requests will appear here',

  request_number: 'Request #',
  assigned_to: 'Assigned to',
  submitted: 'Submitted',
  reported_by: 'Reported by',
  urgent: 'Urgent',
  description: 'Description',
  my_residence: 'My Residence',
  appointment_preference: 'Appointment Preference',
  no_preference: 'No Preference',
  entry_preferences: 'Entry Preferences',
  entry_instructions_appended: 'Entry Instructions: {0}',
  rate_experience: 'Rate Experience',
  reopen_service_request: 'Reopen Service Request',
  comment_closed: 'This request has been closed, so your comment can’t be sent. You can still copy it.',

  rate_your_experience: 'Rate your experience',
  your_issue_closed: 'Your issue has been closed',
  please_rate_experience: 'Please rate your satisfaction with your experience',
  great: 'Great',
  not_great: 'Not Great',
  tell_us_experience: 'Tell us about your experience',
  rate_sr_prevent_back: "You haven't submitted your rating. Are you sure you want to leave?",
  rating: 'Rating',
  rated_already: 'This request can’t be rated any more, so your feedback can’t be sent. You can still copy it.',

  request_type: 'Request Type',
  service_category: 'Service Category',
  service_subcategory: 'Service Subcategory',
  entry_preference: 'Entry Preference',
  entry_instructions: 'Entry Instructions',
  urgent_request: 'Urgent Request',
  photos: 'Photos',
  appointment_date: 'Appointment Date',
  appointment_time: 'Appointment Time',
  new_request: 'New Request',
  date_unavailable: 'The selected date is no longer available',
  timeframe_unavailable: 'The appointment preference is no longer available',
  default_urgent_message:
    'Only select the urgent request option if you need to prevent damage to your home or your belongings. For emergencies, please call 911',
  sr_create_prevent_back: "You haven't finished creating your Service Request. Are you sure you want to leave?",
  what_type_of_request: 'What type of request?',
  more_about_sr_types: 'More about service request types',
  maintenance_title: 'Maintenance request',
  maintenance_text:
    "These requests are directed to your community's maintenance team to address repairs, appliance issues, etc.",
  administrative_title: 'Administrative request',
  administrative_text:
    "These requests are directed to your community's management office to handle noise complaints, guest issues, policies, etc.",
  maintenance: 'Maintenance',
  administrative: 'Administrative',
  required: 'Required',
  cant_guarantee_appointments:
    "Please keep in mind that while we can't guarantee appointments, they will help your property team schedule more effectively to assist you.",
  date: 'Date',
  time_slot: 'Time Slot',
  add_photo: 'Add Photo',

  urgent_confirmation: 'Urgent Confirmation',
  urgent_confirmation_title: 'Are you sure this request is urgent?',

  appointment_preference_prevent_back:
    'You haven’t finished updating your appointment preference. Are you sure you want to leave?',
  appointment_closed: 'This request has been closed, so its appointment preference can’t be changed any more.',
}

export const spanish: Record<keyof typeof english, string> = {
  submitted_at_label: 'Enviado {0}',
  sr_empty_title: 'No hay solicitudes de servicio activas',
  sr_empty_text:
    'Utiliza Solicitudes de Servicio para ponerte en contacto con el personal de tu comunidad y obtener ayuda con problemas de mantenimiento y solicitudes administrativas.',
  closed_sr_list_empty: 'Cualquier Solicitud de Servicio cerrada aparecerá aquí',

  request_number: '# de Solicitud',
  assigned_to: 'Asignado a',
  submitted: 'Enviado',
  reported_by: 'Reportado por',
  urgent: 'Urgente',
  description: 'Descripción',
  my_residence: 'Mi Residencia',
  appointment_preference: 'Preferencia de Cita',
  no_preference: 'Sin Preferencia',
  entry_preferences: 'Preferencias de Entrada',
  entry_instructions_appended: 'Instrucciones de Entrada: {0}',
  rate_experience: 'Calificar Experiencia',
  reopen_service_request: 'Reabrir Solicitud de Servicio',
  comment_closed: 'Esta solicitud se ha cerrado y tu comentario no se puede enviar. Todavía puedes copiarlo.',

  rate_your_experience: 'Califica tu experiencia',
  your_issue_closed: 'Tu problema ha sido cerrado',
  please_rate_experience: 'Por favor, califica tu satisfacción con tu experiencia.',
  great: 'Excelente',
  not_great: 'No Muy Bien',
  tell_us_experience: 'Cuéntanos tu experiencia',
  rate_sr_prevent_back: 'No has enviado tu calificación. ¿Estás seguro que quieres irte?',
  rating: 'Calificación',
  rated_already: 'Esta solicitud ya no se puede calificar y tu opinión no se puede enviar. Todavía puedes copiarla.',

  request_type: 'Tipo de Solicitud',
  service_category: 'Categoría de Servicio',
  service_subcategory: 'Subcategoría de Servicio',
  entry_preference: 'Preferencia de Entrada',
  entry_instructions: 'Instrucciones de Entrada',
  urgent_request: 'Solicitud Urgente',
  photos: 'Fotos',
  appointment_date: 'Día de Cita',
  appointment_time: 'Hora de Cita',
  new_request: 'Nueva solicitud',
  date_unavailable: 'La fecha seleccionada ya no está disponible',
  timeframe_unavailable: 'La preferencia de cita ya no está disponible',
  default_urgent_message:
    'Selecciona la opción de solicitud urgente solo si necesitas evitar daños a tu hogar o a tus pertenencias. Para emergencias, llama al 911.',
  sr_create_prevent_back: 'No has terminado de crear tu Solicitud de Servicio. ¿Estás seguro que quieres irte?',
  what_type_of_request: '¿Qué tipo de solicitud?',
  more_about_sr_types: 'Más información sobre los tipos de solicitudes de servicio',
  maintenance_title: 'Solicitud de mantenimiento',
  maintenance_text:
    'Estas solicitudes son dirigidas al equipo de mantenimiento de tu comunidad para comunicar reparaciones, problemas con electrodomésticos, etc.',
  administrative_title: 'Solicitud administrativa',
  administrative_text:
    'Estas solicitudes son dirigidas a la oficina de administración de tu comunidad para comunicar quejas por ruido, problemas de huéspedes, políticas, etc.',
  maintenance: 'Mantenimiento',
  administrative: 'Administrativa',
  required: 'Requerido',
  cant_guarantee_appointments:
    'Ten en cuenta que, aunque no podemos garantizar citas, ayudarán al equipo de tu propiedad a programar de manera más efectiva para ayudarte.',
  date: 'Fecha',
  time_slot: 'Horario',
  add_photo: 'Añadir Foto',

  urgent_confirmation: 'Confirmación Urgente',
  urgent_confirmation_title: '¿Estás seguro de que esta solicitud es urgente?',

  appointment_preference_prevent_back:
    'No has terminado de actualizar tu preferencia de cita. ¿Estás seguro que quieres irte?',
  appointment_closed: 'Esta solicitud se ha cerrado y su preferencia de cita ya no se puede cambiar.',
}

export const localeStrings = localise(english, spanish)
