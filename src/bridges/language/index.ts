import type { Language } from './types'

const KEY = 'language'
const tag = localStorage.getItem(KEY) ?? 'en-US'

// Screen readers choose their voice by it.
document.documentElement.lang = tag

export const language: Language = {
  tag,
  set: (language) => localStorage.setItem(KEY, `${language}-US`),
}
