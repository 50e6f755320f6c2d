import { getLanguage } from './localeStrings'
import { toText } from './readableRecords'

/** A text of the platform in both languages. */
export interface LocalizedNames {
  en: string
  es?: string
}

/** In the language of the app, or in the other one where that is all there is. */
export const getLocalizedText = ({ en, es }: LocalizedNames) =>
  toText(getLanguage().startsWith('es') ? es || en : en || es) ?? ''
