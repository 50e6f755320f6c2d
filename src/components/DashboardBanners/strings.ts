import { localise } from '../../utils/localeStrings'

export const english = {
  away_mode_overridden: 'Away Mode has been overridden by manual changes to your thermostat',
  community_wifi_title: 'High-speed wireless internet is available. Set up your account now and get started!',
  setup_wifi: 'Set Up WiFi',
}

export const spanish: Record<keyof typeof english, string> = {
  away_mode_overridden: 'El Modo Ausente ha sido anulado por cambios manuales en tu termostato',
  community_wifi_title:
    'Internet inalámbrico de alta velocidad está disponible. ¡Configura tu cuenta ahora y comienza!',
  setup_wifi: 'Configurar WiFi',
}

export const localeStrings = localise(english, spanish)
