import { createElement } from 'react'
import { isEqual } from './isEqual'

const press = () => undefined

test.each([
  ['nested records and lists', { a: [{ b: 1 }], c: press }, { c: press, a: [{ b: 1 }] }, true],
  ['a change deep inside', { a: [{ b: 1 }] }, { a: [{ b: 2 }] }, false],
  ['a missing member is not an absent value', { a: undefined }, { b: undefined }, false],
  ['a longer list', [1], [1, 2], false],
  ['a list is not a record with the same keys', [1], { 0: 1 }, false],
  ['dates by their time', new Date(5), new Date(5), true],
  ['different dates, though neither has members', new Date(5), new Date(6), false],
  ['no number twice', { a: NaN }, { a: NaN }, true],
  ['nothing and null', null, undefined, false],
  ['functions by identity', () => 1, () => 1, false],
  ['drawn elements by identity', createElement('a'), createElement('a'), false],
  ['maps by their entries', new Map([[1, { a: 1 }]]), new Map([[1, { a: 1 }]]), true],
  ['different sets, though neither has members', new Set([1]), new Set([2]), false],
  ['class instances by identity', new URLSearchParams(), new URLSearchParams(), false],
])('%s', (_why, a, b, equal) => {
  expect(isEqual(a, b)).toBe(equal)
  expect(isEqual(b, a)).toBe(equal)
})
