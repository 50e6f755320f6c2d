import { localise } from '../../utils/localeStrings'

export const english = {
  offline_banner_title: "You're offline",
  hub_offline_banner_title: 'Your Hub is offline',
  offline_banner_text: "We can't reach the internet right now. Some features may be unavailable.",
  hub_offline_banner_text: 'Some functionality may be limited.',
  back_online_title: "You're back online",
  not_available_offline: 'Not available while offline',
  not_available_hub_offline: 'Not available while Hub offline',
  support: 'Support',
}

export const spanish: Record<keyof typeof english, string> = {
  offline_banner_title: 'Estás sin conexión',
  hub_offline_banner_title: 'Tu Hub está fuera de línea',
  offline_banner_text:
    'No podemos conectarnos a internet en este momento. Es posible que algunas funciones no estén disponibles.',
  hub_offline_banner_text: 'Es posible que algunas funciones estén limitadas.',
  back_online_title: 'Estás de nuevo en línea',
  not_available_offline: 'No disponible sin conexión',
  not_available_hub_offline: 'No disponible mientras el Hub está fuera de línea',
  support: 'Soporte',
}

export const localeStrings = localise(english, spanish)
