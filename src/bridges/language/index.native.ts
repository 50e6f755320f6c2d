import { getLocales } from 'expo-localization'
import { Platform, Settings } from 'react-native'
import { ownModule } from '../ownModule'
import type { Language } from './types'

const tags = { en: 'en-US', es: 'es-US' }

/** Android's language of a single app is out of reach without a module; the app then stays English. */
const module = ownModule<{ setLanguage: (tag: string) => void }>('AppLanguageModule')

export const language: Language = {
  tag: Platform.OS === 'ios' || module ? getLocales()[0].languageTag : tags.en,
  set: (language) => {
    if (Platform.OS === 'ios') Settings.set({ AppleLanguages: [tags[language]] })
    else module?.setLanguage(tags[language])
  },
}
