import { localise } from '../../utils/localeStrings'

export const english = {
  no_devices_found: 'No Devices Found',
  home_unreachable: "We can't reach your home right now. We'll keep trying.",
}

export const spanish: Record<keyof typeof english, string> = {
  no_devices_found: 'No se encontraron dispositivos',
  home_unreachable: 'No podemos conectarnos con tu hogar en este momento. Seguiremos intentándolo.',
}

export const localeStrings = localise(english, spanish)
