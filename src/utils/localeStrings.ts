import { language } from '../bridges/language'
import { toText } from './readableRecords'

/** The language of the texts now on screen, as a rule with its region: it begins with "en" or "es". */
export const getLanguage = () => (/^(en|es)\b/.test(language.tag) ? language.tag : 'en-US')

type LocaleStrings<Key extends string> = Readonly<Record<Key, string>> & {
  /** Puts the first value in place of every {0}, the second in place of every {1} and so on. */
  formatString: (template: string, ...values: (string | number)[]) => string
}

/** A table of texts that gives each key in the language of the moment. */
export const localise = <Key extends string>(english: Record<Key, string>, spanish: Record<NoInfer<Key>, string>) =>
  new Proxy(
    { ...english, formatString },
    {
      get: (texts, key) => Reflect.get(getLanguage().startsWith('es') && key in spanish ? spanish : texts, key),
    },
  ) as LocaleStrings<Key>

/** What a record lacks, or holds in a form that can't be read, leaves its place in the sentence empty. */
const formatString = (template: string, ...values: (string | number)[]) =>
  template.replace(/\{(\d+)\}/g, (placeholder, place: string) =>
    Number(place) < values.length ? (toText(values[Number(place)]) ?? '') : placeholder,
  )
