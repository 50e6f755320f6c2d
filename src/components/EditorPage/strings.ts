import { localise } from '../../utils/localeStrings'

export const english = { delete_subject: 'Delete {0}' }

export const spanish: Record<keyof typeof english, string> = { delete_subject: 'Borrar {0}' }

export const localeStrings = localise(english, spanish)
