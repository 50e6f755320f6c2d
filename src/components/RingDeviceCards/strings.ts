import { localise } from '../../utils/localeStrings'

export const english = {
  live_view: 'Live View',
  camera_unreachable: "We can't reach your camera",
}

export const spanish: Record<keyof typeof english, string> = {
  live_view: 'Vista en Vivo',
  camera_unreachable: 'No podemos conectarnos con tu cámara',
}

export const localeStrings = localise(english, spanish)
