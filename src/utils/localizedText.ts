import { getLanguage } from './localeStrings'
import { toText } from './readableRecords'

/** A text of the platform in both languages. */
export interface LocalizedNames {
  en: string
  es?: string
}

/** In the language of the app, in English where there is no Spanish text. */
export const getLocalizedText = ({ en, es }: LocalizedNames) =>
  toText(getLanguage().startsWith('es') && es ? es : en) ?? ''
