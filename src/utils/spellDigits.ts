import { toText } from './readableRecords'

/** With a blank between neighbouring digits, so that a screen reader says them one by one. */
export const spellDigits = (text: string | null | undefined) => (toText(text) ?? '').replace(/(\d)(?=\d)/g, '$1 ')
