import { getLanguage } from './localeStrings'

/** A text of the platform in both languages. */
export interface LocalizedNames {
  en: string
  es?: string
}

/** In the language of the app, in English where there is no Spanish text. */
export const getLocalizedText = ({ en, es }: LocalizedNames) => (getLanguage().startsWith('es') && es ? es : en)
