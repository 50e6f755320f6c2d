import { localise } from '../../../utils/localeStrings'

export const english = {
  video_calls: 'Video Calls',
  receive_vid_calls: 'Receive video calls through the app',
  call_my_phone: 'Call my phone',
  receive_phone_calls: 'Receive calls to phone number provided',
  no_calls: 'No Calls',
  remove_from_directory: 'Remove me from intercom directory',
}

export const spanish: Record<keyof typeof english, string> = {
  video_calls: 'Videollamadas',
  receive_vid_calls: 'Recibe videollamadas a través de la aplicación',
  call_my_phone: 'Llama mí teléfono',
  receive_phone_calls: 'Recibir llamadas al número de teléfono proporcionado',
  no_calls: 'Sin llamadas',
  remove_from_directory: 'Removerme del directorio del Intercom',
}

export const localeStrings = localise(english, spanish)
