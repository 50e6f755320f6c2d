/**
 * What was typed into a text, by the text alone: a character or more, or "Backspace". `before` are the texts that may have
 * stood there: a phone's keyboard can be a character ahead of what the field shows.
 */
export function readTyped(text: string, before: readonly string[]): string {
  const known = [...before].sort((one, other) => other.length - one.length)
  const extended = known.find((shown) => text.startsWith(shown) && text !== shown)
  if (extended !== undefined) return text.slice(extended.length)
  return known.some((shown) => shown.startsWith(text)) ? 'Backspace' : text
}
