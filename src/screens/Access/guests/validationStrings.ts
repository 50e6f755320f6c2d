/*
 * Holds the messages that tell a resident what is missing or wrong in a guest form, once in
 * English and once in Spanish. Both tables share one set of keys, and localise joins them into the
 * localeStrings that is exported for use. The messages are plain text and check nothing
 * themselves, so the limits they speak of are kept elsewhere.
 */
import { localise } from '../../../utils/localeStrings'

/**
 * The keys of this table set what the Spanish one has to offer, so a new message starts here. The
 * {0} in validate_max_days is a slot for a number: with 3 put in, it reads "up to 3 days".
 */
export const english = {
  validate_first_name: "Please enter the guest's first name",
  validate_last_name: "Please enter the guest's last name",
  validate_mobile: "Please enter the guest's mobile phone",
  validate_email: "Please enter the guest's email",
  validate_email_must_be_valid: 'Email must be a valid email',
  validate_start_date: 'Please select a start date',
  validate_end_date: 'Please select an end date',
  validate_start_time: 'Please select a start time',
  validate_end_time: 'Please select an end time',
  validate_one_day: 'Please select at least one day',
  validate_which_days: 'Please select which days the code will be active',
  validate_time_window: 'Please make sure times are within valid time window',
  validate_max_days: 'Please only pick up to {0} days',
  validate_end_time_after_start_time: 'Please make sure end time is after start time',
  validate_end_date_after_start_date: 'Please make sure end date is after start date',
}

/**
 * The Record type makes a key that is absent here, or one that English lacks, a compile error. It
 * can't compare the texts, so a slot such as {0} has to be carried over by hand.
 */
export const spanish: Record<keyof typeof english, string> = {
  validate_first_name: 'Por favor, introduce el nombre tu invitado',
  validate_last_name: 'Por favor, introduce el apellido tu invitado',
  validate_mobile: 'Por favor, introduce el teléfono móvil tu invitado',
  validate_email: 'Por favor, introduce el correo electrónico tu invitado.',
  validate_email_must_be_valid: 'El correo electrónico debe ser un correo electrónico válido',
  validate_start_date: 'Por favor, selecciona una fecha de inicio',
  validate_end_date: 'Por favor, selecciona una fecha de finalización',
  validate_start_time: 'Por favor, selecciona una hora de inicio',
  validate_end_time: 'Por favor, selecciona una hora de finalización',
  validate_one_day: 'Por favor, selecciona al menos un día',
  validate_which_days: 'Por favor, selecciona qué días el código estará activo',
  validate_time_window: 'Por favor, asegúrate de que los horarios estén dentro del período de tiempo válido',
  validate_max_days: 'Por favor, escoge solo hasta {0} días',
  validate_end_time_after_start_time: 'Por favor, asegúrate de que hora de finalización sea después de hora de inicio',
  validate_end_date_after_start_date:
    'Por favor, asegúrate de que fecha de finalización sea después de fecha de inicio',
}

export const localeStrings = localise(english, spanish)
