import { localise } from '../../utils/localeStrings'

/** Titles of the screens that open above the tabs. */
export const english = {
  hvac_monthly_usage: 'HVAC Monthly Usage',
  tos_update: 'Terms of Service Update',
  delivery: 'Delivery',
  device_name: 'Device Name',
  away_mode: 'Away Mode',
  away_mode_settings: 'Away Mode Settings',
  reservation_history: 'Reservation History',
  thermostat_settings: 'Thermostat Settings',
  emergency_heat: 'Emergency Heat',
}

export const spanish: Record<keyof typeof english, string> = {
  hvac_monthly_usage: 'Uso mensual de aire acondicionado',
  tos_update: 'Actualización de los Términos de Servicio',
  delivery: 'Entrega',
  device_name: 'Nombre del Dispositivo',
  away_mode: 'Modo Ausente',
  away_mode_settings: 'Configuración del Modo Ausente',
  reservation_history: 'Historia de Reservaciones',
  thermostat_settings: 'Configuración del Termostato',
  emergency_heat: 'Calefacción de Emergencia',
}

export const localeStrings = localise(english, spanish)
