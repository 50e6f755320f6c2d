import { localise } from '../../utils/localeStrings'

export const english = {
  broadcast_new_message: '{0} sent you a new message: “{1}“',
}

export const spanish: Record<keyof typeof english, string> = {
  broadcast_new_message: '{0} te envió un mensaje nuevo: “{1}“',
}

export const localeStrings = localise(english, spanish)
