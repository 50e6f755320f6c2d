import { Wrench } from '@habitra/icons'
import { render } from '@testing-library/react-native'
import { createElement } from 'react'
import { categoryIcon, categoryIcons } from './categoryIcon'
import { AppliancesIcon, DishwasherIcon } from './categoryIcons/appliances'
import { PlumbingIcon } from './categoryIcons/plumbing'

const kind = (icon: string | null) => ({ id: 'kind', display_names: { en: 'Kind' }, icon })

test.each([
  ['the subcategory says more than its category', 'appliances', 'appliances-dishwasher', DishwasherIcon],
  ['an unknown subcategory leaves it to the category', 'appliances', 'appliances-robot', AppliancesIcon],
  ['there may be no subcategory', 'plumbing', null, PlumbingIcon],
  ['an inherited name is no key', 'constructor', null, Wrench],
  ['keys are whole, and as they are written', 'Plumbing', null, Wrench],
])('%s', (_why, category, subcategory, icon) => {
  expect(categoryIcon({ category: kind(category), subcategory: subcategory ? kind(subcategory) : null })).toBe(icon)
})

test('no two kinds share a drawing', () => {
  const kinds = new Map<string, string[]>()
  for (const [kind, icon] of categoryIcons) {
    const drawing = JSON.stringify(render(createElement(icon, { color: 'black' })).toJSON())
    kinds.set(drawing, [...(kinds.get(drawing) ?? []), kind])
  }
  expect([...kinds.values()].filter(({ length }) => length > 1)).toEqual([])
})
