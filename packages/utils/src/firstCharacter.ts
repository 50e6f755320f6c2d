/** Whole also where a text begins with an emoji, which takes two places. */
export const firstCharacter = (text = '') => [...text][0] ?? ''
