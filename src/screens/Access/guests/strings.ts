import { localise } from '../../../utils/localeStrings'

export const english = {
  email_or_phone_caption: 'You can specify either an email address or mobile phone number',
  temp_recurring_code_prompt: 'When will this code be available to use?',
  temp_code_caption:
    'Set a time and date for this access code to become active. Your community allows temporary access codes to be valid for up to',
  hours: 'hours',
  hour: 'hour',
  recurring_code_caption_1:
    'Set a timeframe for this access code to be active. Your community allows recurring codes to be valid for up to',
  recurring_code_caption_2: '{0} hours a day up to {1} days a week.',
  unsaved_changes_prevent_back_dialog:
    "You haven't finished creating your guest access code. Are you sure you want to leave?",
  permanent: 'permanent',
  temporary: 'temporary',
  recurring: 'recurring',
  guest_information: 'Guest Information',
  mobile_phone_label: 'Mobile Phone',
  start_at_date_label: 'Start At Date',
  start_at_time_label: 'Start At Time',
  end_at_date_label: 'End At Date',
  end_at_time_label: 'End At Time',
  date: 'Date',
  time: 'Time',
  on_these_days_label: 'On these days',

  type_guest_prompt: 'What type of Guest?',
  permanent_guest_title: 'Permanent',
  temporary_guest_title: 'Temporary',
  recurring_guest_title: 'Recurring',
  delivery_guest_title: 'Delivery',
  permanent_guest_caption: 'Grant a permanent code to your home. You may revoke access at any time.',
  temporary_guest_caption:
    'Grant an expiring code to your home. Access will automatically expire after a set duration.',
  recurring_guest_caption:
    'Grant a recurring code to your home. Access will only be active during the days and times you specify.',
  delivery_guest_caption:
    'Grant an expiring code to your community for delivery drivers. Access is created immediately and expires after {0} hours.',
  x_more_passes_allowed: '{0} more guests of this type allowed',
  no_more_passes_allowed: 'No more guests of this type allowed',

  pass_save_failed: 'Error saving access code',
  failed_update_guest_code: 'Error updating guest access code',
  success_update_guest_access: 'Guest access updated',
}

export const spanish: Record<keyof typeof english, string> = {
  email_or_phone_caption: 'Puedes especificar una dirección de correo electrónico o un número de teléfono móvil',
  temp_recurring_code_prompt: '¿Cuándo estará disponible este código para su uso?',
  temp_code_caption:
    'Establece una hora y fecha para que este código de acceso se active. Tu comunidad permite que los códigos temporales sean válidos por hasta',
  hours: 'horas',
  hour: 'hora',
  recurring_code_caption_1:
    'Establece un período de tiempo para que este código de acceso esté activo. Tu comunidad permite que los códigos recurrentes sean válidos hasta',
  recurring_code_caption_2: '{0} horas al día y hasta {1} días a la semana.',
  unsaved_changes_prevent_back_dialog:
    'No has terminado de crear tu código de acceso de invitado. ¿Estás seguro que quieres irte?',
  permanent: 'permanente',
  temporary: 'temporario',
  recurring: 'recurrente',
  guest_information: 'Información del Invitado',
  mobile_phone_label: 'Teléfono Móvil',
  start_at_date_label: 'Empezar en Fecha',
  start_at_time_label: 'Empezar en Hora',
  end_at_date_label: 'Finalizar en Fecha',
  end_at_time_label: 'Finalizar en Hora',
  date: 'Fecha',
  time: 'Hora',
  on_these_days_label: 'En estos días',

  type_guest_prompt: '¿Qué tipo de invitado?',
  permanent_guest_title: 'Permanente',
  temporary_guest_title: 'Temporario',
  recurring_guest_title: 'Recurrente',
  delivery_guest_title: 'Entrega',
  permanent_guest_caption:
    'Crea un código de acceso permanente a tu hogar. Podrás revocar acceso en cualquier momento.',
  temporary_guest_caption:
    'Crea un código de acceso temporal a tu hogar. El acceso se revocara automáticamente tras la duración configurada.',
  recurring_guest_caption:
    'Crea un código de acceso recurrente a tu hogar. El acceso solo estará activo durante los días y horarios configurados.',
  delivery_guest_caption:
    'Crea un código de acceso temporal a tu comunidad. El acceso se activará inmediatamente y caducará en {0} horas.',
  x_more_passes_allowed: 'Puedes crear {0} invitados más de este tipo',
  no_more_passes_allowed: 'No se permiten más invitados de este tipo.',

  pass_save_failed: 'Error al guardar código de acceso',
  failed_update_guest_code: 'Error al actualizar el código de acceso de invitados',
  success_update_guest_access: 'Acceso de invitados actualizado',
}

export const localeStrings = localise(english, spanish)
