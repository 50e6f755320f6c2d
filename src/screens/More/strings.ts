import { localise } from '../../utils/localeStrings'

export const english = {
  view_all_units: 'View all units',
  your_home_is: 'Your Hub is {0}',
  account_settings: 'Account Settings',
  community_wifi: 'Community Wifi',
  marketplace: 'Marketplace',
  support: 'Support',
  log_out: 'Log Out',
  log_out_description_text: 'Are you sure?',
  habitra_version: 'Habitra Resident v{0}',
  login_settings: 'Login Settings',
  stay_signed_in_explanation: 'Disabling stay signed in will automatically log you out after 5 minutes of inactivity',
  tfa: 'Two-Factor Authentication',
  color_theme: 'Color Theme',
  widget_style: 'Widget Style',
  tstat_widget: 'Thermostat Widget',
  video_intercom: 'Video Intercom',
  communication_preferences: 'Communication Preferences',
  emails: 'Emails',
  reports: 'Reports',
  hvac_monthly_usage: 'HVAC Monthly Usage',
  push_notifications: 'Push Notifications',
  additional_settings: 'Additional Settings',
  edit: 'Edit',
  sabbath_mode_explanation:
    'When Sabbath Mode is activated, you will no longer have device controls within the app until Sabbath Mode is turned off.',
  usage_body_text:
    'Receive a monthly email detailing your energy use, comparing it with past months and years, and tips on how to save more money next month.',
  receive_usage_emails: 'Receive Monthly Usage Emails',
}

export const spanish: Record<keyof typeof english, string> = {
  view_all_units: 'Ver todas las unidades',
  your_home_is: 'Tu Hub está {0}',
  account_settings: 'Configuración de Cuenta',
  community_wifi: 'Community Wifi',
  marketplace: 'Mercado',
  support: 'Soporte',
  log_out: 'Cerrar Sesión',
  log_out_description_text: '¿Estás seguro?',
  habitra_version: 'Habitra Resident v{0}',
  login_settings: 'Configuración de Inicio de Sesión',
  stay_signed_in_explanation:
    'Al deshabilitar permanecer registrado, tu sesión se cerrará automáticamente después de 5 minutos de inactividad.',
  tfa: 'Autenticación de Dos Factores',
  color_theme: 'Tema de Color',
  widget_style: 'Estilo de Widget',
  tstat_widget: 'Widget del Termostato',
  video_intercom: 'Video Intercom',
  communication_preferences: 'Preferencias de Comunicación',
  emails: 'Correos Electrónicos',
  reports: 'Reportes',
  hvac_monthly_usage: 'Uso mensual de aire acondicionado',
  push_notifications: 'Notificaciones Push',
  additional_settings: 'Configuraciones Adicionales',
  edit: 'Editar',
  sabbath_mode_explanation:
    'Cuando se activa el modo Shabat, ya no tendrás controles del dispositivo dentro de la aplicación hasta que se desactive el modo Shabat.',
  usage_body_text:
    'Recibe un correo electrónico mensual detallando tu uso de energía, comparándolo con meses y años anteriores, y consejos sobre cómo ahorrar más dinero el próximo mes.',
  receive_usage_emails: 'Recibir Correos Electrónicos de Uso Mensual',
}

export const localeStrings = localise(english, spanish)
