import { localise } from '../localeStrings'
import { spellDigits } from '../spellDigits'

/** Read digit by digit, not as a number. */
export const spellOut = (code: string) => spellDigits(code.replaceAll('#', localeStrings.pound))

const localeStrings = localise({ pound: 'pound' }, { pound: 'numeral' })
