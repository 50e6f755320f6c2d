import { isLeftOverTap } from '.'

const at = { pageX: 50, pageY: 50 }

test.each([
  ['a double tap of which a slow phone hears late', { timestamp: 100 }, { timestamp: 300 }, true],
  ['two slow taps of which it hears at once', { timestamp: 100 }, { timestamp: 1100 }, false],
  ['a double click in a busy browser', { detail: 1 }, { detail: 2 }, true],
])('%s is told by when the fingers touched', (what, one, two, isLeftOver) => {
  jest.useFakeTimers()
  isLeftOverTap(`opens ${what}`, { nativeEvent: { ...at, ...one } })
  if (isLeftOver) jest.advanceTimersByTime(900)
  expect(isLeftOverTap(`under ${what}`, { nativeEvent: { ...at, ...two } })).toBe(isLeftOver)
})
