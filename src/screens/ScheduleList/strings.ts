import { localise } from '../../utils/localeStrings'

export const english = {
  my_shedules: 'MY SCHEDULES',
  community_preset: 'COMMUNITY PRESETS',

  save_changes: 'Save Changes',
  draft: 'Draft',
  no_days_selected: 'No days selected',
  no_time_set: 'No time set',
  incomplete_time: 'Enter the hour and the minutes',
  weekends: 'Weekends',
  weekdays: 'Weekdays',
  everyday: 'Everyday',
  cool: 'COOL',
  heat: 'HEAT',
  off: 'OFF',
  thermostat_heat: 'HEAT TO {0}',
  thermostat_cool: 'COOL TO {0}',
  thermostat_auto_executing: 'AUTO {0} - {1}',
  lock: 'LOCK',
  unlock: 'UNLOCK',
  open: 'OPEN',
  shade_closed: 'CLOSE',
  on: 'ON',

  prevent_back_confirm: 'Leave Without Saving',
  prevent_back_cancel: 'Stay and Finish',
  delete_schedule_confirm_message: 'Are you sure you want to delete this schedule?',
  save_custom_schedule: 'Create a Custom Schedule',
  copy_presets_schedule:
    'A copy of this schedule will be created in My Schedules, where you can make edits and save as a new schedule.',

  conflicting_schedule_single: '{0} has an event scheduled at {1}. Please select a different time to continue.',
  conflicting_schedule_multiple: '{0} have an event scheduled at {1}. Please select a different time to continue.',
  two_days: '{0} and {1}',
  more_days: '{0}, and {1}',

  delete_schedule_confirm_confirm: 'Delete',
  brightness: '{0} brightness',
  shade_level: '{0} level',
  show_schedule: 'Edit schedule: {0}',
  hide_schedule: 'Close schedule: {0}',

  away: 'Away',
  away_off: 'Off',
  set_away_mode: 'Set Up Away Mode',
  no_schedules: 'No Schedules set up yet',
  schedules_allow: 'Schedules allow you to automate a device on certain times and days',
}

export const spanish: Record<keyof typeof english, string> = {
  my_shedules: 'MIS HORARIOS',
  community_preset: 'COMMUNITY PRESETS',

  save_changes: 'Guardar Cambios',
  draft: 'Borrador',
  no_days_selected: 'Días no seleccionados',
  no_time_set: 'Hora no seleccionada',
  incomplete_time: 'Ingresa la hora y los minutos',
  weekends: 'Fines de semana',
  weekdays: 'Días Laborables',
  everyday: 'Todos los Días',
  cool: 'ENFRIAR',
  heat: 'CALENTAR',
  off: 'APAGADO',
  thermostat_heat: 'CALENTAR A {0}',
  thermostat_cool: 'ENFRIAR A {0}',
  thermostat_auto_executing: 'AUTO {0} - {1}',
  lock: 'BLOQUEAR',
  unlock: 'DESBLOQUEAR',
  open: 'ABRIR',
  shade_closed: 'CERRAR',
  on: 'ENCENDIDO',

  prevent_back_confirm: 'Salir Sin Guardar',
  prevent_back_cancel: 'Quedarse y Terminar',
  delete_schedule_confirm_message: '¿Estás seguro de que quieres eliminar este horario?',
  save_custom_schedule: 'Crear un Horario Personalizado',
  copy_presets_schedule:
    'Se creará una copia de este horario en Mis Horarios, donde podrá realizar modificaciones y guardarlo como un nuevo horario.',

  conflicting_schedule_single:
    '{0} tiene un evento programado a las {1}. Por favor selecciona una hora diferente para continuar.',
  conflicting_schedule_multiple:
    '{0} tienen un evento programado a las {1}. Por favor selecciona una hora diferente para continuar.',
  two_days: '{0} y {1}',
  more_days: '{0} y {1}',

  delete_schedule_confirm_confirm: 'Eliminar',
  brightness: 'Brillo de {0}',
  shade_level: 'Nivel de {0}',
  show_schedule: 'Editar horario: {0}',
  hide_schedule: 'Cerrar horario: {0}',

  away: 'Ausente',
  away_off: 'Desactivado',
  set_away_mode: 'Configurar el modo Ausente',
  no_schedules: 'Aún no hay horarios configurados',
  schedules_allow: 'Los horarios te permiten automatizar un dispositivo en determinadas horas y días',
}

export const localeStrings = localise(english, spanish)
