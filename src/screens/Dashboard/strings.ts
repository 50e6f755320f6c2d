import { localise } from '../../utils/localeStrings'

export const english = {
  hub_connection_unstable:
    'Your Hub connection is not stable. Connect to a Wi-Fi or Ethernet network for the best experience.',
  connect: 'Connect',
}

export const spanish: Record<keyof typeof english, string> = {
  hub_connection_unstable:
    'La conexión de tu Hub no es estable. Conéctate a una red WiFi o Ethernet para disfrutar de la mejor experiencia.',
  connect: 'Conectar',
}

export const localeStrings = localise(english, spanish)
