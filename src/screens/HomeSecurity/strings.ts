import { localise } from '../../utils/localeStrings'

export const english = {
  setup_home_security: 'Set up Home Security',
  tap_to_enable_security: 'Tap to Enable Security',
  tap_to_disarm: 'Tap to Disarm',
  tap_to_arm: 'Tap to Arm',
  error_disarming_system: 'Error disarming the system',
  error_arming_system: 'Error arming the system',
  settings: 'Settings',
}

export const spanish: Record<keyof typeof english, string> = {
  setup_home_security: 'Configurar Home Security',
  tap_to_enable_security: 'Toca para Activar Home Security',
  tap_to_disarm: 'Toca para Desarmar',
  tap_to_arm: 'Toca para Armar',
  error_disarming_system: 'Error al desarmar el sistema',
  error_arming_system: 'Error al armar el sistema',
  settings: 'Configuración',
}

export const localeStrings = localise(english, spanish)
