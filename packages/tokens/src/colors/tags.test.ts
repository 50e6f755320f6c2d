import { createColorAliases } from './aliases'
import { createColorComponentAliases } from './componentAliases'
import { colorAliases, colorComponentAliases, colorGlobals } from './names'
import { createDerivedColors } from './palette'
import { colorTagNames, colorTags } from './tags'

test('the lists name every colour once, in its own layer', () => {
  const palette = createDerivedColors('light')
  const aliases = createColorAliases(palette, 'light')
  const components = createColorComponentAliases(palette, aliases, 'light')
  // A grey that stands in no list.
  expect([...colorGlobals, 'gray080'].sort()).toEqual(Object.keys(palette).sort())
  expect([...colorAliases].sort()).toEqual(Object.keys(aliases).sort())
  expect([...colorComponentAliases].sort()).toEqual(Object.keys(components).sort())
})

test('each tag files its colours', () => {
  const tags = Object.values(colorTags)
  expect(colorTagNames.map((tag) => [tag, tags.filter((names) => names.includes(tag)).length])).toEqual([
    ['globals', 216],
    ['aliases', 144],
    ['components', 114],
    ['grayscale', 18],
    ['brand', 9],
    ['backgrounds', 65],
    ['text', 81],
    ['icons', 28],
    ['placeholders', 2],
    ['borders', 28],
    ['symbolic', 65],
    ['disabled', 24],
    ['container', 7],
    ['links', 3],
    ['inputs', 26],
    ['muted', 30],
  ])
  expect(colorTags.errorMutedBackground).toEqual(['aliases', 'backgrounds', 'symbolic', 'muted'])
  expect(colorTags.deviceBadgeVectorFill).toEqual(['components'])
})
