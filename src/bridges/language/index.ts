import { pageStorage } from '../pageStorage'
import type { Language } from './types'

const KEY = 'language'
const tag = ['en-US', 'es-US'].find((known) => known === pageStorage.getItem(KEY)) ?? 'en-US'

// Screen readers choose their voice by it.
document.documentElement.lang = tag

export const language: Language = {
  tag,
  set: (language) => pageStorage.setItem(KEY, `${language}-US`),
}
