import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Pressable } from '../PressableOpacity'
import { SectionList, SelectableFlatList, SelectableSectionList, type ListSelection, type SelectableRowProps } from '.'

interface Guest {
  id: number
  name: string
}

function Row({ item, selected, onPress }: { item: Guest } & SelectableRowProps<Guest>) {
  return (
    <Pressable role="option" aria-selected={selected} onPress={() => onPress?.(item)}>
      <Text>{item.name}</Text>
    </Pressable>
  )
}

const Loading = () => <Text>…</Text>
const guests: Guest[] = ['Ana', 'Ben', 'Cleo'].map((name, id) => ({ id, name }))
const sections = [
  { title: 'Family', data: guests.slice(0, 2) },
  { title: 'Friends', data: guests.slice(2) },
]

const lists = {
  SelectableFlatList: (props: ListSelection<Guest>) => (
    <SelectableFlatList data={guests} ItemComponent={Row} LoadingItemComponent={Loading} {...props} />
  ),
  SelectableSectionList: (props: ListSelection<Guest>) => (
    <SelectableSectionList data={sections} ItemComponent={Row} LoadingItemComponent={Loading} {...props} />
  ),
}
const names = Object.keys(lists) as (keyof typeof lists)[]

const chosen = () => screen.queryAllByRole('option', { selected: true })

describe.each(names)('%s', (name) => {
  const List = lists[name]

  test.each<[string, ListSelection<Guest>, number]>([
    ['none', { selectedItems: [] }, 0],
    ['one, by a copy of its record', { selectedItems: [{ id: 1, name: 'Benjamin' }] }, 1],
    ['all', { selectAll: true }, 3],
    ['all but one', { selectAll: true, deselectedItems: guests.slice(1, 2) }, 2],
    ['by another field', { selectedKey: 'name', selectedItems: [{ id: 9, name: 'Cleo' }] }, 1],
  ])('chosen: %s', (_why, selection, count) => {
    render(<List {...selection} />, { wrapper: ThemeProvider })
    expect(chosen()).toHaveLength(count)
  })

  test('a press is handed on, and the choice that follows shows', () => {
    const onSelectItem = jest.fn()
    const { rerender } = render(<List onSelectItem={onSelectItem} />, { wrapper: ThemeProvider })
    fireEvent.press(screen.getByText('Ben'))
    expect(onSelectItem).toHaveBeenCalledWith(guests[1])
    expect(chosen()).toHaveLength(0)
    rerender(<List onSelectItem={onSelectItem} selectedItems={guests.slice(1, 2)} />)
    expect(chosen()).toHaveLength(1)
  })
})

const GuestRow = ({ item }: { item: Guest }) => <Text>{item.name}</Text>
const Title = ({ section }: { section: { title: string } }) => <Text role="heading">{section.title}</Text>
const show = (props: Partial<Parameters<typeof SectionList<Guest, { title: string }>>[0]>) =>
  render(
    <SectionList
      data={sections}
      ItemComponent={GuestRow}
      HeaderComponent={Title}
      LoadingItemComponent={Loading}
      {...props}
    />,
    { wrapper: ThemeProvider },
  )

test('placeholders stand in for the sections, then a failure does', () => {
  const onRefresh = jest.fn()
  show({ isLoading: true, numLoadingItems: 3, onRefresh })
  expect(screen.getAllByText('…')).toHaveLength(3)
  expect(screen.getAllByRole('progressbar', { name: 'loading' })).toHaveLength(1)
  expect(screen.queryByText(/Ana|Family|results/)).toBeNull()
  show({ isLoading: true, error: new Error('offline'), onRefresh })
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }))
  expect(onRefresh).toHaveBeenCalledTimes(1)
})

test.each([
  ['more to come', { totalRecordsLoaded: 3, totalRecords: 9, totalPages: 3 }, 'Fetching more results...'],
  ['all of several pages', { totalRecordsLoaded: 9, totalRecords: 9, totalPages: 3 }, 'End of results'],
  ['a single page', { totalRecordsLoaded: 3, totalRecords: 3, totalPages: 1 }, undefined],
])('the foot tells %s', (_why, paging, text) => {
  show(paging)
  expect(screen.getAllByRole('heading')).toHaveLength(2)
  expect(screen.queryByText(/results/)?.props.children).toBe(text)
})
