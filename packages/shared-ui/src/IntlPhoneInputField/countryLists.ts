import type { CountryEntry, CountryKey } from '@habitra/utils'
import type { CountryOptions } from './types'

/** What the field offers of all countries. */
export function getCountryLists(
  countries: CountryEntry[],
  {
    defaultCountry,
    topCountries,
    includeCountries,
    excludeCountries,
  }: CountryOptions & { topCountries: readonly CountryKey[] },
) {
  if (includeCountries && excludeCountries)
    console.warn('Should either pass includeCountries or excludeCountries but not both')
  const offered = includeCountries?.length
    ? pick(countries, includeCountries)
    : countries.filter(({ slug }) => !excludeCountries?.includes(slug))
  const top = pick(offered, topCountries)
  const first = offered.find(({ slug }) => slug === defaultCountry) ?? top[0] ?? offered[0]
  return {
    defaultCountry: first?.slug,
    topCountries: top,
    otherCountries: offered
      .filter(({ slug }) => !topCountries.includes(slug))
      .sort((a, b) => (a.name < b.name ? -1 : Number(a.name > b.name))),
  }
}

const pick = (countries: CountryEntry[], slugs: readonly CountryKey[]) =>
  slugs.flatMap((wanted) => countries.find(({ slug }) => slug === wanted) ?? [])
