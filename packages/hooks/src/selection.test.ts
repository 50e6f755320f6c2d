/*
 * Presses items through `useSelectedItems` and checks which lists and which `selectAll` come out,
 * for single, multiple, limited and "all but some" selections. The helper `render` sets the hook
 * up with three items and hands back short functions for pressing and reading. The last test calls
 * `eventToReducerAction` directly with an event it doesn't know.
 */
import { act, renderHook } from '@testing-library/react-native'
import { eventToReducerAction, type SelectionState } from './selection'
import { useSelectedItems } from './useSelectedItems'

type Item = { id: number }
const [a, b, c]: [Item, Item, Item] = [{ id: 1 }, { id: 2 }, { id: 3 }]

function render(options: Parameters<typeof useSelectedItems<Item>>[0] = {}) {
  const { result } = renderHook(() => useSelectedItems<Item>({ items: [a, b, c], ...options }))
  // The default value is evaluated at each call, so `read()` sees the latest drawing.
  const read = ({ selectAll, selectedItems, deselectedItems } = result.current) => ({
    selectAll,
    selectedItems,
    deselectedItems,
  })
  // Each press has its own `act`, so the next one meets the state that the last one left.
  const pick = (...items: Item[]) => items.forEach((item) => act(() => result.current.onSelectItem(item)))
  const all = (value?: boolean | 'mixed') => act(() => result.current.onSelectAll(value))
  return { result, read, pick, all }
}

test('items are picked and dropped by their key, in the order of picking', () => {
  const { read, pick } = render({ initialSelectedItems: [{ id: 2 }] })
  // `b` is another object than the initial `{ id: 2 }` but has the same key, so pressing it drops
  // that one.
  pick(c, a, b)
  expect(read().selectedItems).toEqual([c, a])
})

test('of a single selection the last one holds, and a second press empties it', () => {
  const { read, pick } = render({ allowMultiple: false })
  pick(a, b)
  expect(read().selectedItems).toEqual([b])
  pick(b)
  expect(read().selectedItems).toEqual([])
})

test('a full selection takes no more until one is dropped', () => {
  const { read, pick } = render({ maxSelectedItems: 2 })
  pick(a, b, c)
  expect(read().selectedItems).toEqual([a, b])
  // Dropping `a` makes room, so the `c` refused before is now taken.
  pick(a, c)
  expect(read().selectedItems).toEqual([b, c])
})

test('all can be selected but for some', () => {
  const { read, pick, all } = render({ allowSelectAll: true })
  all('mixed')
  expect(read().selectAll).toBe(true)
  pick(c)
  expect(read()).toEqual({ selectAll: 'mixed', selectedItems: [], deselectedItems: [c] })
  // Taking back the last exception leaves "mixed" with an empty list; it doesn't turn into `true`.
  pick(c)
  expect(read()).toEqual({ selectAll: 'mixed', selectedItems: [], deselectedItems: [] })
  all()
  expect(read().selectAll).toBe(true)
  all()
  expect(read().selectAll).toBe(false)
})

test('an unknown event is refused', () => {
  const event = { name: 'toggle' } as never
  expect(() => eventToReducerAction({} as SelectionState<Item>, event)).toThrow('invalid event name: toggle')
})
