/*
 * Checks that the categories and the search words keep their rules and agree with each other,
 * since both rest on lists written by hand. The flat list of categorised names is built once on
 * load and serves the first and the last test.
 */
import { categories } from './categories'
import { tags } from './tags'

const categorised = categories.flatMap(({ icons }) => icons)

test('no icon stands in two categories, and each has its place in the order of the characters', () => {
  // indexOf gives the first place of a name, so a repeated name has another index and stays in the
  // filtered list.
  expect(categorised.filter((icon, index) => categorised.indexOf(icon) !== index)).toEqual([])
  // The copy matters because sort works in place; without it the list would be compared with
  // itself.
  for (const { icons } of categories) expect(icons).toEqual([...icons].sort())
})

test('an icon shares its words with its other forms, but for some that have none', () => {
  const wordsOf = (name: string) => tags.find((row) => row.name === name)?.tags
  expect(wordsOf('BasketballBold')).toContain('hoops')
  expect(wordsOf('BasketballBold')).toEqual(wordsOf('Basketball'))
  expect(wordsOf('HardHatSolid')).toEqual(wordsOf('HardHat'))
  // The first five words are those that CalendarDisabled puts before the shared calendar words.
  expect(wordsOf('CalendarDisabledBold')?.slice(5)).toEqual(wordsOf('Calendar'))
  expect(wordsOf('ThumbsUp')).toEqual([])
})

test('an icon that is found by its words stands in a category, too', () => {
  const found = tags.filter((row) => row.tags.length > 0).map(({ name }) => name)
  expect(found.filter((name) => !categorised.includes(name))).toEqual([])
})
