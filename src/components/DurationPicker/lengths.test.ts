import { getCurrentValue, getHourOptions, getMinuteOptions, initState, reducer } from './lengths'

const labels = (options: { label: string }[]) => options.map(({ label }) => label)

test('the wheels offer the lengths that there are, and nothing else', () => {
  const { options } = initState({ options: [90, 30, 60, 90], value: null })
  expect(labels(getHourOptions(options))).toEqual(['-', '0', '1'])
  expect(['', '0', '1'].map((hour) => labels(getMinuteOptions(options, hour)))).toEqual([['-'], ['30'], ['00', '30']])
})

test.each([
  ['the minute stays where the new hour has it', [30, 60, 90], 30, '1', 90],
  ['otherwise the longest of a longer hour is nearest', [45, 60, 90], 45, '1', 90],
  ['and the shortest of a shorter one', [30, 45, 80], 80, '0', 30],
  ['from no choice the shortest is taken', [30, 45, 80], null, '0', 30],
  ['no hour is no length', [30, 60], 60, '', null],
])('%s', (_why, options, value, hour, expected) => {
  expect(getCurrentValue(reducer(initState({ options, value }), { type: 'setHour', value: hour }))).toBe(expected)
})

test.each([
  ['keeps its minute', [60, 90, 120], 90],
  ['or takes the first of its hour', [60, 75], 60],
  ['a length whose hour has gone goes, too', [30, 120], null],
])('other lengths to choose from: 1:30 %s', (_why, options, expected) => {
  const state = initState({ options: [90], value: 90 })
  expect(getCurrentValue(reducer(state, { type: 'replaceOptions', options }))).toBe(expected)
})
