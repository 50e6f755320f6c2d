import { localise } from '../../utils/localeStrings'

export const english = {
  liveview: 'Live View',
  sorry: 'Sorry',
  feature_unavailable: 'This feature is unavailable due to network connectivity problems.',
  percent_battery: 'Battery: {0}% ',
  recording: 'Recording',
  error_liveview: 'Error starting live view',
  enable_mic_permissions: 'Unable to start live view, please enable Microphone Permissions',
  talk: 'Microphone',
}

export const spanish: Record<keyof typeof english, string> = {
  liveview: 'Vista en Vivo',
  sorry: 'Lo siento',
  feature_unavailable: 'Esta función no está disponible debido a problemas de conectividad de red.',
  percent_battery: 'Batería: {0}%',
  recording: 'Grabación',
  error_liveview: 'Error al iniciar vista en vivo',
  enable_mic_permissions: 'No se puede empezar la vista en vivo, por favor habilita los Permisos de Micrófono',
  talk: 'Micrófono',
}

export const localeStrings = localise(english, spanish)
