import { File, Paths } from 'expo-file-system'
import { getLocales } from 'expo-localization'
import { Platform, Settings } from 'react-native'
import type { Language } from './types'

const tags = { en: 'en-US', es: 'es-US' }

/** An iPhone keeps a language for each app. On Android it stands in a file, which can be read before the first text shows. */
const onAndroid = new File(Paths.document, 'language')

export const language: Language = {
  tag: Platform.OS === 'ios' ? getLocales()[0].languageTag : readTag(),
  set: (language) => {
    if (Platform.OS === 'ios') Settings.set({ AppleLanguages: [tags[language]] })
    else onAndroid.writeSync(tags[language])
  },
}

function readTag() {
  try {
    const text = onAndroid.textSync()
    return Object.values(tags).find((tag) => tag === text) ?? tags.en
  } catch {
    return tags.en // There is no file before a language has been chosen.
  }
}
