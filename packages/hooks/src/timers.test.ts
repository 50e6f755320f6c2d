/*
 * Checks the timer hooks against a fake clock, which `pass` moves on inside `act` so that state
 * set by a timer is drawn before the next check. Fake timers are set up before each test, ahead of
 * the hooks that start timers. The expected moments are exact, so the tests hold the delays to the
 * millisecond.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useDebounce, useDebouncedCallback, useInterval, usePressTimerAction } from './timers'

const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

beforeEach(() => jest.useFakeTimers())

test('a debounced value is the last of a burst', () => {
  const seen: string[] = []
  const { rerender } = renderHook(({ text }: { text: string }) => seen.push(useDebounce(text, 350)), {
    initialProps: { text: 'a' },
  })
  for (const text of ['ab', 'abc']) {
    rerender({ text })
    pass(100)
  }
  // "abc" came at 100 and the clock stands at 200, so its 350 end at 450: 249 more is one short.
  pass(249)
  expect(seen.at(-1)).toBe('a')
  pass(1)
  expect(seen.at(-1)).toBe('abc')
  expect(seen).not.toContain('ab')
})

test('a debounced callback runs once with the last arguments, and never once the view has gone', () => {
  const callback = jest.fn()
  const { result, unmount } = renderHook(() => useDebouncedCallback(callback, 350))
  result.current('lock')
  pass(300)
  // This cancels "lock" 50 milliseconds before its time and starts a full delay of its own.
  result.current('unlock')
  pass(350)
  expect(callback.mock.calls).toEqual([['unlock']])
  result.current('lock')
  unmount()
  pass(350)
  expect(callback).toHaveBeenCalledTimes(1)
})

test('an interval keeps its beat when only the callback changes', () => {
  const calls: string[] = []
  const { rerender, unmount } = renderHook(
    ({ name, delay }: { name: string; delay?: number }) => useInterval(() => calls.push(name), delay),
    { initialProps: { name: 'first', delay: 100 } },
  )
  pass(150)
  rerender({ name: 'second', delay: 100 })
  // The beat falls at 200, counted from the start. Had the new callback restarted the interval at
  // 150, nothing would come before 250.
  pass(50)
  expect(calls).toEqual(['first', 'second'])
  rerender({ name: 'stopped' } as never)
  pass(500)
  rerender({ name: 'third', delay: 100 })
  pass(100)
  unmount()
  pass(500)
  expect(calls).toEqual(['first', 'second', 'third'])
})

test('a held button repeats faster and faster until it is let go', () => {
  const times: number[] = []
  const start = Date.now()
  const { result } = renderHook(() =>
    usePressTimerAction({ changeAmount: 0.5, onChange: () => times.push(Date.now() - start) }),
  )
  result.current.onPressIn()
  pass(1400)
  result.current.onPressOut()
  pass(1000)
  // One call at once, then 500 + 250 = 750. The interval halves to 125, and the next half, 62.5,
  // is raised to the minimum of 100.
  expect(times).toEqual([0, 750, 875, 975, 1075, 1175, 1275, 1375])

  result.current.onPressIn()
  // Let go one millisecond before repeating sets in, so the press adds just its immediate call.
  pass(499)
  result.current.onPressOut()
  pass(1000)
  expect(times).toHaveLength(9)
})
