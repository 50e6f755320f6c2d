import { ThemeProvider } from '@habitra/tokens'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { fireEvent, render, screen } from '@testing-library/react-native'
import {
  DirectoryList,
  DirectorySearch,
  useDirectory,
  useDirectoryQuery,
  type DirectoryListProps,
  type DirectoryOptions,
} from '.'
import { getRowLayout } from './rowLayout'
import { toLabelledItem, toSections } from './sections'

interface Contact {
  id: number
  name: string
}

const itemLabel = jest.fn(({ name }: Contact) => name)
const config = { itemLabel }
const contacts = (names: string[]) => names.map((name, id) => ({ id, name }))
const people = contacts(['bob', 'Alice', 'adam', 'Élodie'])

test.each([
  ['capitals come before small letters', ['bob', 'adam', 'Alice'], { A: ['Alice', 'adam'], B: ['bob'] }],
  ['an accent changes nothing', ['Oz', 'Óscar', 'olga'], { O: ['Óscar', 'Oz', 'olga'] }],
  ['whoever has no letter comes last', ['+1 555', 'Zoe', '李', ''], { Z: ['Zoe'], '#': ['', '+1 555', '李'] }],
])('%s', (_why, names, sections) => {
  const items = contacts(names).map((contact) => toLabelledItem(contact, config))
  expect(toSections(items).map(({ title, data }) => [title, data.map(({ name }) => name)])).toEqual(
    Object.entries(sections),
  )
})

test('rows that are not drawn yet follow one another without a gap', () => {
  const sections = [2, 1].map((length) => ({ data: new Array(length).fill(null) }))
  const heights = { sectionGap: 6, rowGap: 4, band: 14 }
  const rows = Array.from({ length: 7 }, (_, index) => getRowLayout(sections, index, heights))
  expect(rows.map(({ offset, length }) => [offset, length])).toEqual([
    ...[[0, 0], [0, 74], [74, 82], [156, 0]], // prettier-ignore
    ...[[156, 0], [156, 74], [230, 0]], // prettier-ignore
  ])
})

function Directory({
  options,
  ...props
}: Partial<DirectoryListProps<Contact>> & { options?: Partial<DirectoryOptions<Contact>> }) {
  const { listProps, searchProps } = useDirectory({ data: people, config, ...options })
  return (
    <>
      <DirectorySearch {...searchProps} />
      <DirectoryList {...listProps} {...props} />
    </>
  )
}

const show = (props: Parameters<typeof Directory>[0] = {}) =>
  render(<Directory {...props} />, { wrapper: ThemeProvider })

test('a search leaves what it finds, and reads no item again', () => {
  show()
  const letters = () => screen.getAllByRole('button', { name: /^.$/ })
  expect(letters()).toHaveLength(3)
  itemLabel.mockClear()
  fireEvent.changeText(screen.getByRole('searchbox'), 'elodie')
  expect(screen.queryByText('Alice')).toBeNull()
  expect(screen.getByText('Élodie')).toBeTruthy()
  expect(letters()).toHaveLength(1)
  expect(itemLabel.mock.calls.length).toBeLessThanOrEqual(1)
})

test.each<[string, Partial<DirectoryListProps<Contact>>, string[]]>([
  ['all', { selectAll: true }, ['Alice', 'adam', 'bob', 'Élodie']],
  ['all but one', { selectAll: 'mixed', deselectedItems: people.slice(1, 2) }, ['adam', 'bob', 'Élodie']],
  ['one', { selectable: false, selectedItems: people.slice(0, 1) }, ['bob']],
])('%s can be chosen', (_why, selection, names) => {
  show({ selectable: true, selectedKey: 'id', onSelectItem: jest.fn(), ...selection })
  const boxes = screen.getAllByRole('checkbox', { checked: true })
  expect(boxes.map((box) => box.props.accessibilityLabel ?? box.props['aria-label'])).toEqual(names)
})

test('a row is chosen first, then opened, wherever it is pressed', () => {
  const calls: string[] = []
  const onPress = () => calls.push('open')
  const onSelectItem = ({ name }: Contact, checked: boolean) => calls.push(`${name} ${checked}`)
  show({ config: { itemLabel, onPress }, selectable: true, onSelectItem })
  fireEvent.press(screen.getByRole('checkbox', { name: 'bob' }))
  fireEvent.press(screen.getByText('adam', { includeHiddenElements: true }))
  expect(calls).toEqual(['bob true', 'open', 'adam true', 'open'])
})

test('a first read that failed says so, and tries again', () => {
  const onRefresh = jest.fn()
  show({ options: { data: [], isLoading: true, error: new Error('offline'), onRefresh } })
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }))
  expect(onRefresh).toHaveBeenCalledTimes(1)
  expect(screen.queryByText('No Contacts Found')).toBeNull()
})

test('a directory is read from the server, again after a failure', async () => {
  const fetch = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ records: people })
  const ServerDirectory = () => (
    <DirectoryList {...useDirectoryQuery<Contact>({ queryKey: ['people'], fetch, config }).listProps} />
  )
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } })
  render(
    <ThemeProvider>
      <QueryClientProvider client={client}>
        <ServerDirectory />
      </QueryClientProvider>
    </ThemeProvider>,
  )
  expect(screen.getByRole('progressbar', { name: 'loading' })).toBeTruthy()
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }))
  expect(await screen.findByText('Alice')).toBeTruthy()
})
