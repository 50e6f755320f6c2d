import { localise } from '../../../utils/localeStrings'

export const english = {
  home_armed: 'Your home security system is armed.',
  home_disarmed: 'Your home security system is disarmed.',
  security_triggered_alert: 'Security Alert! Activity detected in your home',
  tap_to_disarm: 'TAP TO DISARM',
  tap_to_arm: 'TAP TO ARM',
  error_disarming: 'There was an error disarming the system. Please try again.',
  error_arming: 'There was an error arming the system. Please try again.',
  error_arming_title: "Can't Arm Your Home",
  error_arming_text:
    "You have a contact sensor open, we can't arm your home until all your contact sensors are closed.",
  security_warning: 'Warning',
  security_warning_explanation:
    'A contact sensor is open. This may prevent you from getting security events for that sensor until it’s closed.',
  ignore_alert: 'IGNORE ALERT',
  triggered_event_message: 'Your {0} {1} on {2}',
  explanation_text:
    'When armed, the self-monitoring home security system will alert you when device activity is detected.',
  security_devices: 'Security Devices',
  add_security_devices: 'Add Security Devices',
  no_security_devices: 'No Security Devices Available',
  enable_system: 'Enable System',
}

export const spanish: Record<keyof typeof english, string> = {
  home_armed: 'El sistema de seguridad de tu hogar está armado.',
  home_disarmed: 'El sistema de seguridad de tu hogar está desarmado.',
  security_triggered_alert: '¡Alerta de Seguridad! Actividad detectada en tu hogar',
  tap_to_disarm: 'TOCA PARA DESARMAR',
  tap_to_arm: 'TOCA PARA ARMAR',
  error_disarming: 'Hubo un error al desarmar el sistema. Inténtalo de nuevo.',
  error_arming: 'Hubo un error al armar el sistema. Inténtalo de nuevo.',
  error_arming_title: 'No se puede armar tu sistema',
  error_arming_text:
    'Hay un sensor de contacto abierto, no podemos armar tu sistema hasta que todos tus sensores de contacto estén cerrados.',
  security_warning: 'Advertencia',
  security_warning_explanation:
    'Un sensor de contacto está abierto. Esto puede impedir que recibas eventos de seguridad para ese sensor hasta que se cierre.',
  ignore_alert: 'IGNORAR ALERTA',
  triggered_event_message: 'Tu {0} {1} el {2}',
  explanation_text:
    'Cuando esté armado, el sistema de seguridad del hogar te avisará cuando se detecte actividad en dispositivos.',
  security_devices: 'Dispositivos de Seguridad',
  add_security_devices: 'Agregar Dispositivos de Seguridad',
  no_security_devices: 'No Hay Dispositivos de Seguridad Disponibles',
  enable_system: 'Habilitar Sistema',
}

export const localeStrings = localise(english, spanish)
