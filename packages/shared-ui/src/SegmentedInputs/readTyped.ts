/**
 * What was typed into a text, by the text alone: a character or more, or "Backspace". `shown` is what the field shows,
 * `reported` the text that the keyboard told last: a phone's can be a character ahead, or still be in a field that was
 * emptied since.
 */
export function readTyped(text: string, shown: string, reported: string): string {
  const before = [shown, reported]
  const added = before.flatMap((old) => (text.startsWith(old) && text !== old ? text.slice(old.length) : []))
  if (added[0]) return added.find(({ length }) => length === 1) ?? added[0]
  return before.some((old) => old.startsWith(text)) ? 'Backspace' : text
}
