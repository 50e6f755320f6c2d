import { localise } from '../../utils/localeStrings'

export const english = { coming: 'This part of the app is coming soon.' }

export const spanish: Record<keyof typeof english, string> = { coming: 'Esta parte de la aplicación llegará pronto.' }

export const localeStrings = localise(english, spanish)
