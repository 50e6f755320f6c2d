import { localise } from '../localeStrings'

/** Read digit by digit, not as a number. */
export const spellOut = (code: string) => code.replaceAll('#', localeStrings.pound).replace(/(\d)(?=\d)/g, '$1 ')

const localeStrings = localise({ pound: 'pound' }, { pound: 'numeral' })
