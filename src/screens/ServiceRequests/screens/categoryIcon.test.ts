import { Plumbing, Wrench } from '@habitra/icons'
import { categoryIcon } from './categoryIcon'
import { AppliancesIcon, DishwasherIcon } from './categoryIcons/appliances'

const kind = (icon: string | null) => ({ id: 'kind', display_names: { en: 'Kind' }, icon })

test.each([
  ['the subcategory says more than its category', 'appliances', 'appliances-dishwasher', DishwasherIcon],
  ['an unknown subcategory leaves it to the category', 'appliances', 'appliances-robot', AppliancesIcon],
  ['there may be no subcategory', 'plumbing', null, Plumbing],
  ['an inherited name is no key', 'constructor', null, Wrench],
  ['keys are whole, and as they are written', 'Plumbing', null, Wrench],
])('%s', (_why, category, subcategory, icon) => {
  expect(categoryIcon({ category: kind(category), subcategory: subcategory ? kind(subcategory) : null })).toBe(icon)
})
