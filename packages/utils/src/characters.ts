/** As a reader counts them: a flag, a family or a letter with its accent is one, of several. Phones have no `Intl.Segmenter`. */
export const getCharacters = (text: string): readonly string[] => text.match(character) ?? []

export const firstCharacter = (text = '') => getCharacters(text)[0] ?? ''

/** Two letters of a flag, or anything with its accents, skin tone, region and whatever a joiner ties to it. */
const character = /\p{RI}{2}|[^](?:[\p{M}\p{EMod}\u{E0020}-\u{E007F}]|\u200D[^])*/gu
