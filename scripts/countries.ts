/*
 * Writes the countries that have phone numbers of their own, with their names, into packages/utils/src/phoneNumbers. It
 * runs on a computer, for phones know no names of countries:
 *
 *   npx tsx scripts/countries.ts
 */
import { getCountries } from 'libphonenumber-js/min'
import { writeFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { format, resolveConfig } from 'prettier'

const file = resolve(__dirname, '../packages/utils/src/phoneNumbers/countries.ts')

const namesIn = (language: string) => {
  const names = new Intl.DisplayNames(language, { type: 'region' })
  return (code: string) => names.of(code) ?? code
}
const getEnglishName = namesIn('en-US')
const getSpanishName = namesIn('es-US')

/** "Côte d’Ivoire" is `CoteDIvoire`. */
const toKey = (name: string) =>
  name
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/(?:^|[^a-z]+)([a-z])/gi, (_between, letter: string) => letter.toUpperCase())
    .replace(/[^a-z]/gi, '')

async function write() {
  const rows = getCountries()
    .map((countryCode) => ({ countryCode, english: getEnglishName(countryCode), spanish: getSpanishName(countryCode) }))
    .map((country) => ({ key: toKey(country.english), country }))
    .sort((a, b) => (a.key < b.key ? -1 : 1))
    .map(({ key, country }) => `${key}: ${JSON.stringify(country)},`)
  const source = `/** Written by scripts/countries.ts. */\nexport const countries = {\n${rows.join('\n')}\n} as const`
  writeFileSync(file, await format(source, { ...(await resolveConfig(file)), filepath: file }))
}

void write()
