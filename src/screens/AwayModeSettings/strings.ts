import { localise } from '../../utils/localeStrings'

export const english = {
  away_mode_explanation:
    "When enabled, we'll set your smart thermostat to your preferences below and pause all of your automations and schedules",
  save_away_mode_settings: 'Save Away Mode Settings',
  away_mode_prevent_back: "You haven't finished setting up Away Mode. Changes you made will not be saved.",
  discard_changes: 'Discard Changes',
  discard: 'Discard',
  away_mode_configuration_modal_title: 'Save Settings',
  away_mode_configuration_modal_body:
    'Away Mode will maintain your preferred settings and pause all of your automations and schedules until disabled.',
  away_mode_configuration_modal_checkboxLabel: "Don't show me this again",
  one_tap: "You're one tap ",
  away: 'away',
  big_savings: ' from big savings!',
  away_mode_introduction:
    "Away Mode helps you save energy by ensuring your home's HVAC isn't running unnecessarily when you're not home",
  did_you_know_caps: 'DID YOU KNOW?',
  away_mode_savings_explanation:
    'You can save up to 10% on your energy bill a year by offsetting your temperature by 7-10° for 8 hours or more',
  source: 'Source: energy.gov',
}

export const spanish: Record<keyof typeof english, string> = {
  away_mode_explanation:
    'Cuando esté activado, configuraremos tu termostato inteligente según tus preferencias a continuación y pausaremos todas tus automatizaciones y horarios.',
  save_away_mode_settings: 'Guardar Configuración de Modo Ausente',
  away_mode_prevent_back:
    'No has terminado de configurar el Modo Ausente. Los cambios que hayas hecho no se guardarán.',
  discard_changes: 'Descartar Cambios',
  discard: 'Descartar',
  away_mode_configuration_modal_title: 'Guardar Configuración',
  away_mode_configuration_modal_body:
    'El Modo Ausente mantendrá tu configuración preferida y pausará todas tus automatizaciones y horarios hasta ser desactivado.',
  away_mode_configuration_modal_checkboxLabel: 'No mostrar esto otra vez',
  one_tap: '¡Estás a un toque ',
  away: 'de tener',
  big_savings: ' grandes ahorros!',
  away_mode_introduction:
    'El Modo Ausente te ayuda a ahorrar energía al garantizar que el sistema de aire acondicionado de tu hogar no esté funcionando innecesariamente cuando no estás en casa.',
  did_you_know_caps: '¿SABÍAS?',
  away_mode_savings_explanation:
    'Puedes ahorrar hasta un 10% al año en tu factura de energía regulando la temperatura entre 7 y 10° durante 8 horas o más',
  source: 'Fuente: energy.gov',
}

export const localeStrings = localise(english, spanish)
