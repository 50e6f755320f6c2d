/*
 * Feeds made-up layout and scroll events to `useScrollPosition` and checks the widths, the scroll
 * interval and the arrows that come back. The main test runs twice, since a container may be laid
 * out before or after its children and both orders must end in the same state. The last test
 * leaves the number of children out.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useScrollPosition } from '.'

const laidOut = (width: number) => ({ nativeEvent: { layout: { width, height: 40 } } }) as LayoutChangeEvent
const scrolledTo = (x: number) =>
  ({ nativeEvent: { contentOffset: { x, y: 0 } } }) as NativeSyntheticEvent<NativeScrollEvent>

test.each(['before', 'after'])('arrows show where a row goes on, its container laid out %s its children', (order) => {
  const { result } = renderHook(() => useScrollPosition({ numberOfChildren: 3, contentGap: 8 }))
  const layOutContainer = (width: number) => act(() => result.current.scrollViewProps.onLayout(laidOut(width)))
  const arrowsAt = (x: number) => {
    act(() => result.current.scrollViewProps.onScroll(scrolledTo(x)))
    return [result.current.showBackwardScrollArrow, result.current.showForwardScrollArrow]
  }
  if (order === 'before') layOutContainer(310)
  // The fourth is a child whose size has changed.
  for (const width of [100, 120, 80, 90]) act(() => result.current.onContentLayout(laidOut(width)))
  if (order === 'after') layOutContainer(310)

  // 100 + 120 + 80 and two gaps of 8 make 316; the 90 comes after three counted children and is
  // left out. The interval is 80 + 228 / 3 = 156.
  expect(result.current).toMatchObject({ contentWidth: 316, scrollInterval: 156, isOverflowing: true })
  expect(result.current).toMatchObject({ showBackwardScrollArrow: false, showForwardScrollArrow: true })
  // With 310 of 316 in view the row ends at x = 6, where 6 + 310 is no longer below 316.
  expect([0, 3, 6].map(arrowsAt)).toEqual([
    [false, true],
    [true, true],
    [true, false],
  ])
  // Equal widths fit, so both arrows go even at x = 3.
  layOutContainer(316)
  expect(result.current.isOverflowing).toBe(false)
  expect(arrowsAt(3)).toEqual([false, false])
})

test('children of an unknown number are all counted', () => {
  const { result } = renderHook(() => useScrollPosition())
  for (const width of [100, 120]) act(() => result.current.onContentLayout(laidOut(width)))
  expect(result.current).toMatchObject({ contentWidth: 220, scrollInterval: 100 })
})
