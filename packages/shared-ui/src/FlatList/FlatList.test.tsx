import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { FlatList, FlatListNV, type PagedListProps } from '.'
import { CardFlatList, CardFlatListNV } from '../CardFlatList'
import { undrawable } from '../RecordBoundary'

interface Door {
  id: number
  name: string
}

const drawn = jest.fn()

function Row({ item }: { item: Door }) {
  drawn(item.name)
  return <Text>{item.name}</Text>
}

const Loading = () => <Text>…</Text>

const doors: readonly Door[] = ['Front', 'Back', 'Garage'].map((name, id) => ({ id, name }))
const lists = { FlatList, CardFlatList, FlatListNV, CardFlatListNV }
type ListName = keyof typeof lists

const toList = (name: ListName, props: Partial<PagedListProps<Door>> = {}) => {
  const List = lists[name]
  return (
    <ThemeProvider>
      <List data={doors} ItemComponent={Row} LoadingItemComponent={Loading} {...props} />
    </ThemeProvider>
  )
}

beforeEach(() => drawn.mockClear())

test.each(Object.keys(lists) as ListName[])('%s draws only the record that changed', (name) => {
  const { rerender } = render(toList(name))
  expect(drawn.mock.calls.flat()).toEqual(['Front', 'Back', 'Garage'])
  drawn.mockClear()
  rerender(toList(name, { data: doors.map((door) => (door.id === 1 ? { ...door, name: 'Terrace' } : door)) }))
  expect(drawn.mock.calls.flat()).toEqual(['Terrace'])
})

test.each(Object.keys(lists) as ListName[])('%s leaves out only what cannot be drawn, until it is replaced', (name) => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const report = jest.spyOn(undrawable, 'report')
  const malformed: object = { id: 1, type: 'door', name: { en: 'Back' } }
  const { rerender } = render(toList(name, { data: doors.with(1, malformed as Door) }))
  expect(screen.getAllByText(/^(Front|Garage)$/)).toHaveLength(2)
  expect(report).toHaveBeenLastCalledWith(expect.any(Error), { id: 1, type: 'door' })
  rerender(toList(name))
  expect(screen.getByText('Back')).toBeTruthy()
})

test.each<[string, ListName, Partial<PagedListProps<Door>>, string | undefined]>([
  ['more pages to come', 'FlatList', { hasNextPage: true }, 'Fetching more results...'],
  ['the same for cards', 'CardFlatList', { hasNextPage: true }, 'Fetching more results...'],
  [
    'the last of several pages, one of whose records could not be read',
    'FlatList',
    { totalRecordsLoaded: 3, totalRecords: 4, totalPages: 2 },
    'End of results',
  ],
  ['cards need no end', 'CardFlatList', { totalRecordsLoaded: 3, totalRecords: 3, totalPages: 2 }, undefined],
  ['nor does a single page', 'FlatList', { totalRecordsLoaded: 3, totalRecords: 3, totalPages: 1 }, undefined],
  ['nothing there yet', 'FlatList', { totalRecordsLoaded: 0, totalRecords: 0, totalPages: 0 }, undefined],
  ['nor in a list without pages', 'FlatList', { isLoading: true }, undefined],
])('the foot of a list: %s', (_why, name, paging, text) => {
  render(toList(name, paging))
  expect(screen.queryByText(/results/)?.props.children).toBe(text)
})

test('the end of a list is said below its last row, not below those that are drawn before the others', () => {
  const all = { hasNextPage: false, totalPages: 2 }
  const { rerender } = render(toList('FlatList', all))
  expect(screen.getByText('End of results')).toBeVisible()
  rerender(toList('FlatList', { ...all, data: Array.from({ length: 30 }, (_, id) => ({ id, name: `Door ${id}` })) }))
  expect(screen.queryByText('Door 29')).toBeNull()
  expect(screen.getByText('End of results')).not.toBeVisible()
})

test.each(Object.keys(lists) as ListName[])('%s says what failed, and tries again', (name) => {
  const onRefresh = jest.fn()
  const onEndReached = jest.fn()
  const props = { error: new Error('offline'), onRefresh, onEndReached }
  const { rerender } = render(toList(name, { ...props, data: [], isLoading: true }))
  expect(screen.queryByText('…')).toBeNull()
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }))
  expect(onRefresh).toHaveBeenCalledTimes(1)

  onEndReached.mockClear()
  rerender(toList(name, { ...props, hasNextPage: true }))
  expect(screen.getByText('Garage')).toBeTruthy()
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }))
  expect(onEndReached).toHaveBeenCalledTimes(1)

  rerender(toList(name, props))
  expect(screen.queryByRole('button')).toBeNull()
})

test('placeholders are drawn once', () => {
  const Placeholder = jest.fn(() => null)
  const props = { isLoading: true, LoadingItemComponent: Placeholder, numLoadingItems: 2, onRefresh: jest.fn() }
  const { rerender } = render(toList('FlatList', props))
  rerender(toList('FlatList', props))
  expect(Placeholder).toHaveBeenCalledTimes(2)
})

test("placeholders don't reach what is made for records", () => {
  render(toList('FlatList', { isLoading: true, numLoadingItems: 2, keyExtractor: ({ name }) => name.toLowerCase() }))
  expect(screen.getAllByText('…')).toHaveLength(2)
})

test('records without a numeric id need keys from their screen', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const data = [{ id: '7', name: 'Shed' }]
  const Shed = ({ item }: { item: (typeof data)[number] }) => <Text>{item.name}</Text>
  const draw = (keyExtractor?: (shed: { name: string }) => string) =>
    render(<FlatListNV data={data} ItemComponent={Shed} itemSeparators={false} keyExtractor={keyExtractor} />, {
      wrapper: ThemeProvider,
    })
  expect(() => draw()).toThrow('keyExtractor could not find field "id".')
  draw(({ name }) => name)
  expect(screen.getByText('Shed')).toBeTruthy()
})
