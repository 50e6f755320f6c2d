/*
 * Checks the small state hooks: the previous value, the copy button, effects and memos compared by
 * content, and asynchronous effects. Most tests draw a hook again with chosen props and look at
 * what it returns or logs. The copy test replaces the clipboard and the clock, so that it needs
 * neither a real one nor any waiting.
 */
import { act, renderHook } from '@testing-library/react-native'
import * as Clipboard from 'expo-clipboard'
import { useAsyncEffect, useClipboard, useDeepCompareEffect, useDeepCompareMemo, usePrevious } from '.'

test('the previous value is that of the drawing before, also when it stayed the same', () => {
  const { result, rerender } = renderHook(({ value }: { value: number }) => usePrevious(value), {
    initialProps: { value: 1 },
  })
  expect(result.current).toBeUndefined()
  rerender({ value: 2 })
  expect(result.current).toBe(1)
  // The same value again now gives 2, not 1: what counts is the drawing before, not the last
  // different value.
  rerender({ value: 2 })
  expect(result.current).toBe(2)
})

test('a copy shows for a moment, once it is made', async () => {
  jest.useFakeTimers()
  const copy = jest.spyOn(Clipboard, 'setStringAsync').mockResolvedValue(true)
  const onCopied = jest.fn()
  const { result } = renderHook(() => useClipboard(onCopied))
  // `onCopy` resolves to a function that cancels the timer; `void` drops it, so the timer stays
  // and "Copied" ends after 1500 milliseconds.
  await act(async () => void (await result.current.onCopy('1234')))
  expect(copy).toHaveBeenCalledWith('1234')
  expect(onCopied).toHaveBeenCalledWith('1234')
  expect(result.current.clipboardStatus).toBe('Copied')
  act(() => jest.advanceTimersByTime(1500))
  expect(result.current.clipboardStatus).toBe('Copy')

  // The two ways to fail are queued in order: the first copy rejects, the second answers false,
  // which `onCopy` turns into an error. Neither may show "Copied" or call `onCopied` again.
  copy.mockRejectedValueOnce(new Error('denied')).mockResolvedValueOnce(false)
  await act(() => expect(result.current.onCopy('1234')).rejects.toThrow('denied'))
  await act(() => expect(result.current.onCopy('1234')).rejects.toThrow('not copied'))
  expect(result.current.clipboardStatus).toBe('Copy')
  expect(onCopied).toHaveBeenCalledTimes(1)
})

test('deep dependencies count by their content', () => {
  const log: string[] = []
  const compute = jest.fn(() => ({}))
  const { result, rerender, unmount } = renderHook(
    ({ device }: { device: { id: number } }) => {
      useDeepCompareEffect(() => {
        log.push(`start ${device.id}`)
        return () => void log.push(`stop ${device.id}`)
      }, [device])
      return useDeepCompareMemo(compute, [device])
    },
    { initialProps: { device: { id: 1 } } },
  )
  const first = result.current
  // A new object with the same content: the memo must return the very same result, and the effect
  // must not restart.
  rerender({ device: { id: 1 } })
  expect(result.current).toBe(first)
  rerender({ device: { id: 2 } })
  expect(result.current).not.toBe(first)
  unmount()
  // One start for each distinct content, and each is stopped before the next begins or when the
  // view goes.
  expect(log).toEqual(['start 1', 'stop 1', 'start 2', 'stop 2'])
})

test('an asynchronous effect learns that it has been overtaken', () => {
  const runs: (() => boolean)[] = []
  const { rerender, unmount } = renderHook(
    ({ key }: { key: string }) => useAsyncEffect(async (isCurrent) => void runs.push(isCurrent), [key]),
    { initialProps: { key: 'a' } },
  )
  rerender({ key: 'a' })
  rerender({ key: 'b' })
  // Two runs for three drawings, as the second "a" started none. The run for "a" is overtaken by
  // that for "b", and unmounting ends that one too.
  expect(runs.map((isCurrent) => isCurrent())).toEqual([false, true])
  unmount()
  expect(runs.map((isCurrent) => isCurrent())).toEqual([false, false])
})
