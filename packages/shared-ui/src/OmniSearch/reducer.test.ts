import { reducer, type OmniSearchState } from './reducer'

const start = jest.fn()
afterEach(() => start.mockClear())

const onRow = (key: string, state: Partial<OmniSearchState> = {}, totalRecords = 3) =>
  reducer(
    { visible: true, focusedIndex: 1, searchQuery: 'hall', ...state },
    { type: 'itemKeyDown', payload: { key, totalRecords } },
    { start },
  )

test.each<[string, string, Partial<OmniSearchState>, Partial<OmniSearchState>]>([
  ['a letter is written on', 's', {}, { searchQuery: 'halls' }],
  ['the space bar, too', ' ', {}, { searchQuery: 'hall ' }],
  ['Backspace takes a whole sign', 'Backspace', { searchQuery: 'a👍' }, { searchQuery: 'a' }],
  ['Backspace without a text', 'Backspace', { searchQuery: '' }, { searchQuery: '' }],
  ['a key that writes nothing', 'AltGraph', {}, {}],
  ['a function key', 'F5', {}, {}],
])('from a result back to the text: %s', (_why, key, state, expected) => {
  expect(onRow(key, state)).toMatchObject({ searchQuery: 'hall', focusedIndex: -1, ...expected })
  expect(start).toHaveBeenCalledWith('focusSearchInput')
})

test.each([
  ['ArrowDown', 1, 2],
  ['ArrowDown', 2, 2],
  ['ArrowUp', 1, 0],
  ['ArrowUp', 0, 0],
  ['Enter', 1, 1],
])('%s from result %i leads to %i', (key, focusedIndex, expected) => {
  expect(onRow(key, { focusedIndex })).toEqual({ visible: true, focusedIndex: expected, searchQuery: 'hall' })
  expect(start).not.toHaveBeenCalled()
})
