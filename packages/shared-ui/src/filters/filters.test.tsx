/*
 * Tests the filters through the rendered bar, or through the hooks alone where only the state
 * matters. `show` puts the bar and a listener under the same providers; the listener reports each
 * new state to a mock, and `state()` reads the latest report. Buttons and fields are found by
 * their English names, so a change to those texts breaks tests here. The query client is shared
 * and emptied after each test, so that none starts from what another has loaded.
 */
import type { SelectOption } from '@habitra/hooks'
import { ThemeProvider } from '@habitra/tokens'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { useEffect, type PropsWithChildren } from 'react'
import { Text, View } from 'react-native'
import { NativePlatformProvider, type ModalProps } from '../Platform'
import { Filters } from './Filters'
import { FiltersProvider, useFilter, useFilters } from './FiltersProvider'
import { getNextEnabledOptionIndex, getPreviousEnabledOptionIndex } from './selectOptions'
import type { FilterDef, FilterState, SelectFilterDef } from './types'

/**
 * Draws its children in place, and only while visible, so what is in a closed menu can't be found
 * by the queries.
 */
const Modal = ({ visible, children }: ModalProps) => visible && <View>{children}</View>
/**
 * With an infinite `gcTime` no clean-up timer is left to keep Jest waiting, and without retries a
 * failing query fails at once.
 */
const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity, retry: false } } })
afterEach(() => client.clear())

/**
 * The mock serves the whole file. `show` mounts a new listener that reports its first state, so
 * the last call belongs to the running test.
 */
const onState = jest.fn()
const state = (): FilterState => onState.mock.lastCall?.[0]
/**
 * Reports from an effect, so only states that were really committed arrive, and only when the
 * array is another one.
 */
function Listener() {
  const { filterState } = useFilters()
  useEffect(() => onState(filterState), [filterState])
  return null
}

const show = (filters: FilterDef[], initialState?: FilterState) =>
  render(
    <QueryClientProvider client={client}>
      <ThemeProvider>
        <NativePlatformProvider components={{ Modal }} hooks={{}} modules={{}}>
          <FiltersProvider filters={filters} initialState={initialState}>
            <Filters />
            <Listener />
          </FiltersProvider>
        </NativePlatformProvider>
      </ThemeProvider>
    </QueryClientProvider>,
  )
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
/**
 * Takes the way through the menu that adds filters. A chip that is already in the bar is pressed
 * by its own name instead, such as `Colors: Red`.
 */
const open = (label: string) => {
  press('Filters')
  press(label)
}

describe('the state', () => {
  // Joins both hooks so that one `renderHook` shows the list and the single entry from the same
  // render.
  const useColors = () => ({ ...useFilters(), color: useFilter('color') })

  test('a filter keeps its place when it changes, also one that was added twice', () => {
    const wrapper = ({ children }: PropsWithChildren) => <FiltersProvider filters={[]}>{children}</FiltersProvider>
    const { result } = renderHook(useColors, { wrapper })
    const { addFilter, setFilter, removeFilter } = result.current
    // All calls run before the next render, and still each builds on the one before, because the
    // operations pass functions to the setter. The values go from red to red, 1, then red, 1,
    // green; setting blue replaces both colors in place, and removing an id that isn't there
    // changes nothing.
    act(() => {
      addFilter({ id: 'color', value: 'red' })
      setFilter({ id: 'size', value: 1 })
      addFilter({ id: 'color', value: 'green' })
      setFilter({ id: 'color', value: 'blue' })
      removeFilter('shape')
    })
    expect(result.current.filterState.map(({ value }) => value)).toEqual(['blue', 1, 'blue'])
    // Of two entries with the same id, `useFilter` finds the first.
    expect(result.current.color?.value).toBe('blue')
    // The operations are memoized on the setter, which React keeps the same, so a change of state
    // doesn't run effects that depend on them.
    expect(result.current.setFilter).toBe(setFilter)
    act(() => result.current.removeAllFilters())
    expect(result.current.filterState).toEqual([])
  })

  // `state` without `setState` is ignored: the provider starts from `initialState`, here green,
  // and the change to blue lands in its own state while `held` stays red.
  test('of a screen that gives only one half of its own, the provider keeps another', () => {
    const held = [{ id: 'color', value: 'red' }]
    const { result } = renderHook(useColors, {
      wrapper: ({ children }: PropsWithChildren) => (
        <FiltersProvider filters={[]} state={held} initialState={[{ id: 'color', value: 'green' }]}>
          {children}
        </FiltersProvider>
      ),
    })
    act(() => result.current.setFilter({ id: 'color', value: 'blue' }))
    expect(result.current.color?.value).toBe('blue')
  })

  // The hooks fall back on the default context, whose setter does nothing, so a missing provider
  // shows as filters that never change and not as an error.
  test('without a provider there is nothing, and nothing changes it', () => {
    const { result } = renderHook(useColors)
    act(() => result.current.addFilter({ id: 'color', value: 'red' }))
    expect(result.current).toMatchObject({ filters: [], filterState: [] })
  })
})

const red = { label: 'Red', value: 'red' }
const green = { label: 'Green', value: 'green' }
const blue = { label: 'Blue', value: 'blue' }
/**
 * `getItems` gives a plain list here, which means that there are no further pages. Tests that need
 * pages or other props spread this definition and override it.
 */
const colors: SelectFilterDef = { id: 'f', type: 'select', label: 'Colors', getItems: () => [red, green, blue] }
/**
 * Months count from 0, so this is March 5, at midnight local time.
 */
const march5 = new Date(2024, 2, 5)

// Each row gives the text expected, the definition and the stored value. `false` and `0` are set
// values and have to show, while `'soon'` is no date and leaves only the label. A span without an
// end shows its start alone. Two options are named in full; with three, the first is named and the
// other 2 are counted.
test.each<[string, FilterDef, unknown]>([
  ['Pets: Yes', { id: 'f', type: 'boolean', label: 'Pets' }, true],
  ['Pets: No', { id: 'f', type: 'boolean', label: 'Pets' }, false],
  ['0', { id: 'f', type: 'number', label: 'Floor' }, 0],
  ['03/05/2024', { id: 'f', type: 'date', label: 'From' }, march5],
  ['From', { id: 'f', type: 'date', label: 'From' }, 'soon'],
  ['5 Mar', { id: 'f', type: 'date-range', label: 'Stay', dateFormat: 'd MMM' }, [march5, undefined]],
  ['03/05/2024 - 03/05/2024', { id: 'f', type: 'date-range', label: 'Stay' }, [march5, march5]],
  ['No colors selected', colors, []],
  ['Red, Green', colors, [red, green]],
  ['Red & 2 more', colors, [red, green, blue]],
  ['ADD FILTER VIEW', { id: 'f', type: 'custom', label: 'Order', renderControl: () => null }, 1],
])('the chip "%s"', (text, filterDef, value) => {
  show([filterDef], [{ id: 'f', value }])
  expect(screen.getByText(text)).toBeOnTheScreen()
})

test('a filter that nobody offers has no chip, but can be cleared', () => {
  // No definition is given, so there is nothing to add and no button for it, but the entry is
  // still in the state and `Clear all` has to reach it.
  show([], [{ id: 'gone', value: 1 }])
  expect(screen.queryByRole('button', { name: 'Filters' })).toBeNull()
  press('Clear all')
  expect(state()).toEqual([])
})

test('a text that stands fixed in the bar is not cleared either', () => {
  // `disabled` sits two levels down and has to survive the merge with the box's own text props. It
  // both locks the field and takes away its clear button.
  const inputProps = { textInputProps: { disabled: true } }
  show([{ id: 'unit', type: 'text', label: 'Unit', persistent: true, inputProps }], [{ id: 'unit', value: '12b' }])
  expect(screen.getByLabelText('Unit').props).toMatchObject({ value: '12b', editable: false, placeholder: 'Unit' })
  expect(screen.queryByRole('button', { name: 'clear value' })).toBeNull()
})

test.each([
  ['a lone minus is no number', '--4', '-', undefined],
  ['a pasted number loses what is none', '12a.5.3', '12.5', 12.5],
])('%s', (_why, typed, text, value) => {
  // `--4` is cut to `-`, which parses to `NaN`, so it can't be applied and the state stays empty.
  // `12a.5.3` loses the letter and everything from the second point on, which leaves 12.5 to be
  // stored.
  show([{ id: 'floor', type: 'number', label: 'Floor' }])
  open('Floor')
  fireEvent.changeText(screen.getByLabelText('Floor'), typed)
  expect(screen.getByLabelText('Floor').props.value).toBe(text)
  // The return key obeys the same check as the button, so it stores nothing either while the text
  // is no number.
  fireEvent(screen.getByLabelText('Floor'), 'submitEditing', { nativeEvent: {} })
  expect(state()[0]?.value).toBe(value)
})

// Applying stores the value and closes the menu in one go. The callback must then get the new
// entry, not the one from the render in which the button was pressed.
test('whoever looks after a closed menu hears what its control has just stored', () => {
  const onMenuClose = jest.fn()
  show([{ id: 'street', type: 'text', label: 'Street', onMenuClose }], [{ id: 'street', value: 'Mill Lane' }])
  press('Street: Mill Lane')
  fireEvent.changeText(screen.getByLabelText('Street'), 'Harbour Road')
  press('Apply')
  expect(onMenuClose).toHaveBeenCalledTimes(1)
  expect(onMenuClose.mock.calls[0]).toMatchObject([{ filter: { value: 'Harbour Road' } }])
})

describe('options', () => {
  // Leaves only red at index 0 and white at index 3 to be chosen.
  const getItemProps = ({ value }: SelectOption) => ({ disabled: value === 'green' || value === 'blue' })
  const options = [red, green, blue, { label: 'White', value: 'white' }]

  // From 0 the search skips 1 and 2 and lands on 3, and back the same way. At either end nothing
  // is left to go to, so the index stays and the focus doesn't wrap around.
  test("that can't be picked are passed by", () => {
    expect(getNextEnabledOptionIndex(options, 0, getItemProps)).toBe(3)
    expect(getNextEnabledOptionIndex(options, 3, getItemProps)).toBe(3)
    expect(getPreviousEnabledOptionIndex(options, 3, getItemProps)).toBe(0)
    expect(getPreviousEnabledOptionIndex(options, 0, getItemProps)).toBe(0)
  })

  // Each page holds a single option. Once Red is picked, the first page has nothing left to offer,
  // and the second has to be loaded without any scrolling.
  test('of the next page come when all of the first are picked', async () => {
    const getItems = jest.fn(({ page }: { page: number }) => ({
      records: page === 1 ? [red] : [green],
      total_pages: 2,
      total_records: 2,
    }))
    show([{ ...colors, multiple: true, getItems }])
    open('Colors')
    fireEvent.press(await screen.findByText('Red'))
    fireEvent.press(await screen.findByText('Green'))
    expect(await screen.findByText('All options selected')).toBeOnTheScreen()
    // The exact list of calls also shows that no page is asked for twice and that the search text
    // is empty, not missing.
    expect(getItems.mock.calls).toEqual([[{ page: 1, searchValue: '' }], [{ page: 2, searchValue: '' }]])
    // Two picked options are not folded up, so both rows can be pressed directly. After the last
    // one the entry itself is gone, not left with an empty list.
    press('Remove Red')
    press('Remove Green')
    expect(state()).toEqual([])
  })

  test('one takes the place of the other, and closes only the menu that adds it', async () => {
    show([colors])
    open('Colors')
    fireEvent.press(await screen.findByText('Red'))
    // Picking from the menu that adds the filter closes it, so the other options are out of sight.
    expect(screen.queryByText('Green')).toBeNull()
    // Opened from its chip, the menu stays open after a pick: Green replaces Red in the state, and
    // Blue can still be seen.
    press('Colors: Red')
    fireEvent.press(await screen.findByText('Green'))
    expect(state()).toEqual([{ id: 'f', value: [green] }])
    expect(screen.getByText('Blue')).toBeOnTheScreen()
  })

  test('the return key is left to whoever has a use for it', async () => {
    const onItemPress = jest.fn()
    // Ignores the `state` it is given, so the rows can't be pressed and whatever happens comes
    // from the keys.
    const renderItem = ({ label }: SelectOption) => <Text>{label}</Text>
    show([{ ...colors, searchable: true, onItemPress, renderItem }])
    open('Colors')
    await screen.findByText('Red')
    // The handler sees only what is given here, so the event needs a `preventDefault` that can be
    // called.
    const type = (key: string, metaKey = false) =>
      fireEvent(screen.getByLabelText('Search'), 'keyPress', {
        nativeEvent: { key, metaKey },
        preventDefault: () => {},
      })
    // No option has the focus yet, so the key does nothing. After the arrow, Enter reports Red to
    // `onItemPress` but leaves the state alone; only Enter with the meta key stores it.
    type('Enter')
    expect(onItemPress).not.toHaveBeenCalled()
    type('ArrowDown')
    type('Enter')
    expect(onItemPress).toHaveBeenCalledWith(red)
    expect(state()).toEqual([])
    type('Enter', true)
    await waitFor(() => expect(state()).toEqual([{ id: 'f', value: [red] }]))
  })
})
