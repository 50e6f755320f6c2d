import { localise } from '../../utils/localeStrings'

export const english = { hang_up: 'Hang up', speaker: 'Speaker' }

export const spanish: Record<keyof typeof english, string> = { hang_up: 'Colgar', speaker: 'Altavoz' }

export const localeStrings = localise(english, spanish)
