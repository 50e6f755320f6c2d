/** @jest-environment jsdom */
import { act, renderHook } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { getOS } from './os'
import { useClickOutside, usePressEsc, useScrollLock } from './popups'
import { useKeyboardMoves } from './useKeyboardMoves'
import { useSelectedItems } from './useSelectedItems'
import { useTakesPresses } from './useTakesPresses'
import { useWebEvent } from './useWebEvent'
import { use100vh } from './windowSize'

beforeEach(() => jest.replaceProperty(Platform, 'OS', 'web' as never))
afterEach(() => {
  jest.restoreAllMocks()
  document.body.replaceChildren()
})

const addElement = (parent: Element = document.body) => parent.appendChild(document.createElement('div'))
const pressKey = (type: 'keydown' | 'keyup', key: string) =>
  document.dispatchEvent(new KeyboardEvent(type, { key, bubbles: true }))

test.each([
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X)', 'macOS'],
  ['Mozilla/5.0 (Linux; Android 14; Pixel 8)', 'Android'],
  ['Mozilla/5.0 (X11; Linux x86_64)', 'Linux'],
  ['', undefined],
])('the system of %p', (userAgent, system) => {
  jest.spyOn(navigator, 'userAgent', 'get').mockReturnValue(userAgent)
  expect(getOS()).toBe(system)
})

test('a popup closes by a click on its backdrop or by Escape, as long as it shows', () => {
  const backdrop = addElement()
  const panel = addElement(backdrop)
  const onClose = jest.fn()
  const { rerender } = renderHook(
    ({ visible }: { visible: boolean }) => {
      useClickOutside(visible, onClose, true, [{ current: backdrop }])
      usePressEsc(visible, onClose)
    },
    { initialProps: { visible: true } },
  )
  panel.click()
  pressKey('keyup', 'Enter')
  expect(onClose).not.toHaveBeenCalled()
  backdrop.click()
  pressKey('keyup', 'Escape')
  expect(onClose).toHaveBeenCalledTimes(2)
  rerender({ visible: false })
  backdrop.click()
  pressKey('keyup', 'Escape')
  expect(onClose).toHaveBeenCalledTimes(2)
})

test('a popup of several parts closes by a click outside all of them', () => {
  const parts = [addElement(), addElement()]
  const onClose = jest.fn()
  renderHook(() =>
    useClickOutside(
      true,
      onClose,
      true,
      parts.map((current) => ({ current })),
    ),
  )
  addElement(parts[1]).click()
  expect(onClose).not.toHaveBeenCalled()
  addElement().click()
  expect(onClose).toHaveBeenCalledTimes(1)
})

test('what scrolls behind a popup is held, with room for its scroll bar, and let go again', () => {
  const page = addElement()
  jest.spyOn(page, 'scrollHeight', 'get').mockReturnValue(100)
  page.style.overflowY = 'scroll'
  Object.defineProperty(page, 'offsetWidth', { value: 15 })
  const ref = { current: addElement(page) }
  const { rerender } = renderHook(({ locked }: { locked: boolean }) => useScrollLock(ref, locked), {
    initialProps: { locked: true },
  })
  expect([page.style.overflowY, page.style.paddingRight]).toEqual(['hidden', '15px'])
  rerender({ locked: false })
  expect([page.style.overflowY, page.style.paddingRight]).toEqual(['scroll', '0px'])
})

test('an element event reaches the newest handler until the view goes', () => {
  const ref = { current: addElement() }
  const handled: string[] = []
  const { rerender, unmount } = renderHook(
    ({ name }: { name: string }) => useWebEvent(ref, 'keydown', (event) => handled.push(name + event.key)),
    { initialProps: { name: 'first ' } },
  )
  rerender({ name: 'second ' })
  ref.current.dispatchEvent(new KeyboardEvent('keydown', { key: 'a' }))
  unmount()
  ref.current.dispatchEvent(new KeyboardEvent('keydown', { key: 'b' }))
  expect(handled).toEqual(['second a'])
})

test('Shift picks a range', () => {
  const items = [1, 2, 3, 4, 5].map((id) => ({ id }))
  const { result } = renderHook(() => useSelectedItems({ items }))
  const pick = (index: number) => act(() => result.current.onSelectItem(items[index] ?? { id: 0 }))
  pick(1)
  pressKey('keydown', 'Shift')
  pick(4)
  expect(result.current.selectedItems.map(({ id }) => id)).toEqual([2, 3, 4, 5])
  pressKey('keyup', 'Shift')
  pick(0)
  expect(result.current.selectedItems.map(({ id }) => id)).toEqual([2, 3, 4, 5, 1])
})

test('the height of the page follows the window', () => {
  const height = jest.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(0)
  jest.replaceProperty(window, 'innerHeight', 0)
  const { result } = renderHook(() => use100vh())
  expect(result.current).toBe('100%')
  height.mockReturnValue(640)
  act(() => void window.dispatchEvent(new Event('resize')))
  expect(result.current).toBe(640)
})

test.each([
  ['the keyboard is told at once', true],
  ['a press only once it has ended', false],
])('that the focus has moved by %s', (_when, isByKeyboard) => {
  const button = document.body.appendChild(document.createElement('button'))
  jest.spyOn(button, 'matches').mockReturnValue(isByKeyboard) // This browser doesn't tell them apart.
  const onMove = jest.fn()
  renderHook(() => useKeyboardMoves(onMove))
  button.focus()
  expect(onMove).toHaveBeenCalledTimes(isByKeyboard ? 1 : 0)
  onMove.mockClear()
  button.click()
  expect(onMove).toHaveBeenCalledTimes(1)
})

test('what slides in takes no press on its way, nor before one has ended that began meanwhile', () => {
  jest.useFakeTimers()
  const { result, rerender } = renderHook(useTakesPresses, { initialProps: false })
  rerender(true)
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time))
  pass(390)
  act(() => void document.dispatchEvent(new Event('pointerdown')))
  pass(390)
  expect(result.current).toBe(false)
  pass(10)
  expect(result.current).toBe(true)
  jest.useRealTimers()
})
