import { device } from '../../../../utils/strings'

const hasText = (word: string): word is keyof typeof device.english => Object.hasOwn(device.english, word)

/** What the platform calls a mode, such as "heat", in the language of the moment. A word without a text stays. */
export const getModeText = (word: string) => (hasText(word) ? device.localeStrings[word] : word)
