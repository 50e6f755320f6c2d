import { localise } from '../../../utils/localeStrings'

export const english = {
  decrement_setpoint: 'Decrement {0} setpoint',
  increment_setpoint: 'Increment {0} setpoint',
  cool: 'Cool',
  heat: 'Heat',
  cooling_to_label: 'Cooling to',
  heating_to_label: 'Heating to',
  no_schedules_set_up: 'No schedules set up',
  paused_by_away_mode: 'Paused by Away Mode',
  schedules_unavailable: "Schedules can't be read. Try again",
  device_offline: 'device offline',
  device_paused: 'device paused',
  inside_degrees: 'inside {0} degrees',
  mode: 'mode {0}',
  fan_mode: 'fan mode {0}',
  battery: 'battery {0} percent',
}

export const spanish: Record<keyof typeof english, string> = {
  decrement_setpoint: 'Decrementar el punto de ajuste de {0}',
  increment_setpoint: 'Incrementar el punto de ajuste de {0}',
  cool: 'Frío',
  heat: 'Calor',
  cooling_to_label: 'Enfriando a',
  heating_to_label: 'Calentando a',
  no_schedules_set_up: 'Horario no configurado',
  paused_by_away_mode: 'En pausa por Modo Ausente',
  schedules_unavailable: 'No se pueden leer los horarios. Intentar otra vez',
  device_offline: 'dispositivo desconectado',
  device_paused: 'dispositivo en pausa',
  inside_degrees: 'adentro {0} grados',
  mode: 'modo {0}',
  fan_mode: 'modo ventilador {0}',
  battery: 'batería {0} por ciento',
}

export const localeStrings = localise(english, spanish)
