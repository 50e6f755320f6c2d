import { localise } from '../../utils/localeStrings'

export const english = { photos: 'Photos', photo: 'Photo {0} of {1}' }

export const spanish: Record<keyof typeof english, string> = { photos: 'Fotos', photo: 'Foto {0} de {1}' }

export const localeStrings = localise(english, spanish)
