import { localise } from '../../utils/localeStrings'

export const english = {
  liveview: 'Live View',
  sorry: 'Sorry',
  feature_unavailable: 'This feature is unavailable due to network connectivity problems.',
  percent_battery: 'Battery: {0}% ',
  recording: 'Recording',
}

export const spanish: Record<keyof typeof english, string> = {
  liveview: 'Vista en Vivo',
  sorry: 'Lo siento',
  feature_unavailable: 'Esta función no está disponible debido a problemas de conectividad de red.',
  percent_battery: 'Batería: {0}%',
  recording: 'Grabación',
}

export const localeStrings = localise(english, spanish)
