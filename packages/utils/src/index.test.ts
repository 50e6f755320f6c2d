import { createRef } from 'react'
import {
  addNumberValue,
  array,
  firstCharacter,
  getObjectFromRegexGroups,
  getScrollParent,
  isFalsey,
  mergeRefs,
  padNumber,
  parseSearchQueryString,
  propsAreEqual,
  removeNumberValue,
  stringifyURLQueryObject,
  UniqueMap,
} from '.'

test('missing and empty values are falsey, 0 and records are not', () => {
  expect([false, undefined, null, NaN, '', []].filter(isFalsey)).toHaveLength(6)
  expect([true, 0, -1, ' ', {}, [0], new Date(NaN), () => 1].filter(isFalsey)).toEqual([])
})

test('an initial is a whole character', () => {
  const names = ['👩‍🚒 Zoë', '🇪🇸🇲🇽', '👍🏽👍🏽', '❤️x', 'Zoë', 'E\u0301va', '', undefined]
  expect(names.map((name) => firstCharacter(name))).toEqual(['👩‍🚒', '🇪🇸', '👍🏽', '❤️', 'Z', 'E\u0301', '', ''])
})

test('extra items come first and replace their equals among the loaded', () => {
  expect(array.dedupeCollections([{ id: 1 }, { id: 2 }], [{ id: 2 }])).toEqual([{ id: 2 }, { id: 1 }])
})

test.each([
  ['5 into nothing', addNumberValue('5', ''), '0.05'],
  ['5 into zero', addNumberValue('5', '0.00'), '0.05'],
  ['digits move to the left', addNumberValue('4', '1.23'), '12.34'],
  ['no cent is lost to rounding', addNumberValue('9', '0.57'), '5.79'],
  ['a whole number after zero', addNumberValue('7', '0', false), '7'],
  ['a whole number grows', addNumberValue('7', '12', false), '127'],
  ['back', removeNumberValue('12.34'), '1.23'],
  ['back to zero', removeNumberValue('0.05'), '0.00'],
  ['back from zero', removeNumberValue('0.00'), undefined],
  ['back from nothing', removeNumberValue('', false), undefined],
  ['a whole number back', removeNumberValue('127', false), '12'],
  ['one digit is padded', padNumber(5), '05'],
  ['three digits stay', padNumber('123'), '123'],
])('amounts: %s', (_why, amount, text) => {
  expect(amount).toBe(text)
})

test('rows are compared by the values at their paths', () => {
  const row = { item: { id: 1, label: 'Lock' }, size: 'small' }
  expect(propsAreEqual(undefined, row, { item: { id: 1, label: 'Lock' }, size: 'large' })).toBe(true)
  expect(propsAreEqual(['item.label', 'size'], row, { ...row, size: 'large' })).toBe(false)
  expect(propsAreEqual(['item'], row, { item: { id: 1, label: 'Lock' } })).toBe(false)
  expect(propsAreEqual(['item.id.deeper'], row, {})).toBe(true)
})

test('a query with repeated keys is read and written', () => {
  expect(parseSearchQueryString('?a=1&a=2&b=x%20y&a=3')).toEqual({ a: ['1', '2', '3'], b: 'x y' })
  expect(parseSearchQueryString('a=&a=x')).toEqual({ a: 'x' })
  expect(Object.keys(parseSearchQueryString('__proto__=x'))).toEqual(['__proto__'])
  expect(stringifyURLQueryObject({ a: ['1', 2], b: 'x y' })).toBe('a=1&a=2&b=x+y')
})

test('capture groups get names, empty ones the fallback', () => {
  expect(getObjectFromRegexGroups(/(\d+)-(\d*)/, 'no 12-', ['from', 'to'], '0')).toEqual({ from: '12', to: '0' })
  expect(getObjectFromRegexGroups(/(\d+)/, 'none', ['from'])).toEqual({ from: '' })
})

test('a map never gives a key twice', () => {
  jest.spyOn(Date, 'now').mockReturnValue(1000)
  jest.spyOn(Math, 'random').mockReturnValueOnce(0).mockReturnValueOnce(0).mockReturnValueOnce(0.5)
  const map = new UniqueMap<string>()
  expect([map.add('a'), map.add('b')]).toEqual([1000, 51_000])
  expect([...map.values()]).toEqual(['a', 'b'])
  jest.restoreAllMocks()
})

test('merged refs hand the view on and let it go again', () => {
  const slot = createRef<string>()
  const plain = jest.fn()
  const release = jest.fn()
  const letGo = mergeRefs([slot, undefined, plain, () => release])('view')
  expect(slot.current).toBe('view')
  letGo?.()
  expect(slot.current).toBeNull()
  expect(plain.mock.calls).toEqual([['view'], [null]])
  expect(release).toHaveBeenCalledTimes(1)
})

test('the scrolling element is the nearest whose content overflows', () => {
  const page = { scrollHeight: 200, clientHeight: 100, parentElement: null } as Element
  const row = { scrollHeight: 50, clientHeight: 50, parentElement: page } as Element
  expect(getScrollParent(row)).toBe(page)
  expect(getScrollParent({ ...row, parentElement: null })).toBeUndefined()
})
