import { categories } from './categories'
import { tags } from './tags'

const categorised = categories.flatMap(({ icons }) => icons)

test('every icon stands in one category, in the order of its characters', () => {
  expect(new Set(categorised).size).toBe(877)
  expect(categories.map(({ icons }) => icons.length)).toEqual([
    276, 274, 21, 20, 8, 16, 15, 15, 18, 17, 4, 4, 18, 4, 12, 17, 12, 18, 16, 8, 20, 21, 4, 17, 9, 9, 4,
  ])
  for (const { icons } of categories) expect(icons).toEqual([...icons].sort())
})

test('an icon shares its words with its other forms, but for some that have none', () => {
  const wordsOf = (name: string) => tags.find((row) => row.name === name)?.tags
  expect(wordsOf('BasketballBold')).toHaveLength(12)
  expect(wordsOf('BasketballBold')).toEqual(wordsOf('Basketball'))
  expect(wordsOf('HardHatSolid')).toEqual(wordsOf('HardHat'))
  expect(wordsOf('CalendarDisabledBold')?.slice(5)).toEqual(wordsOf('Calendar'))
  expect(wordsOf('ThumbsUp')).toEqual([])
  expect(tags.filter((row) => row.tags.length === 0)).toHaveLength(52)
  expect(tags.map(({ name }) => name).filter((name) => !categorised.includes(name))).toEqual([
    'IocnCommandK',
    'MicMutedSolid',
    'PackageConditionSolid',
  ])
})
