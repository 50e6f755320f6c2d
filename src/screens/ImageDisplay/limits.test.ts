import { getOffsetLimits, newValueWithLimits, noSize } from './limits'

const view = { width: 300, height: 600 }

test.each([
  ['nothing moves without zoom', 1, { width: 1200, height: 900 }, { x: 0, y: 0 }],
  ['an image as wide as its view', 2, { width: 1200, height: 900 }, { x: 150, y: 112.5 }],
  [
    'a long one is narrower than its view, and would get lost beside it',
    3,
    { width: 100, height: 1200 },
    { x: 50, y: 600 },
  ],
  ['an unknown size', 2, noSize, { x: 150, y: 300 }],
])('%s', (_why, scale, image, limits) => {
  expect(getOffsetLimits(scale, view, image)).toEqual(limits)
})

test('a value stays between its limits', () => {
  expect([-7, 2, 7].map((value) => newValueWithLimits(value, -5, 5))).toEqual([-5, 2, 5])
})
