import { NativePlatformProvider, type ModalProps } from '@habitra/shared-ui'
import { ThemeProvider } from '@habitra/tokens'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useState, type ReactElement } from 'react'
import { View } from 'react-native'
import { Form } from '../form/Form'
import { FormMultiSelectField } from '../bindings/FormMultiSelectField'
import { FormSelectField } from '../bindings/FormSelectField'
import { moveMark } from './comboBoxReducer'
import { labelToID } from './options'
import { SelectField } from './SelectField'
import { useFormSelectQuery, useSelectQuery } from './selectQueries'

const Modal = ({ visible, children }: ModalProps) => visible && <View testID="sheet">{children}</View>
const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity, retry: false } } })
const wrap = (field: ReactElement) => (
  <QueryClientProvider client={client}>
    <ThemeProvider>
      <NativePlatformProvider components={{ Modal }} hooks={{}} modules={{}}>
        {field}
      </NativePlatformProvider>
    </ThemeProvider>
  </QueryClientProvider>
)
const show = (field: ReactElement) => render(wrap(field))
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }))
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Search'), text)

test.each([
  ['New York', 2, '2_new_york'],
  ["St. John's côte-d'Azur", 0, '0_st_johns_cote_d_azur'],
  ['roomB12', 10, '10_room_b_12'],
])('the row of %s', (label, index, id) => expect(labelToID(label, index)).toBe(id))

test.each<[string, Parameters<typeof moveMark>, number]>([
  ['down from nowhere', ['ArrowDown', undefined, 3], 0],
  ['down from the last', ['ArrowDown', 2, 3], 0],
  ['down in a list that got shorter', ['ArrowDown', 7, 3], 0],
  ['up from nowhere', ['ArrowUp', undefined, 3], 2],
  ['up from the first', ['ArrowUp', 0, 3], 2],
  ['up in a list that got shorter', ['ArrowUp', 7, 3], 2],
])('the arrow keys go %s', (_why, from, to) => expect(moveMark(...from)).toBe(to))

const cities = ['Austin', 'Boston'].map((label) => ({ label, value: label }))

test('whoever searches the options elsewhere learns of each search and of its end', () => {
  const onTextInputChange = jest.fn()
  const onChange = jest.fn()
  const searches = () => onTextInputChange.mock.calls.splice(0).flat()
  show(
    <SelectField
      name="city"
      label="City"
      options={cities}
      filtering={false}
      value={cities[0]}
      {...{ onChange, onTextInputChange }}
    />,
  )
  press('City, Austin')
  type('bo')
  expect(searches()).toEqual(['', 'bo'])
  fireEvent.press(screen.getByRole('checkbox', { name: 'Boston' }))
  expect(onChange).toHaveBeenLastCalledWith(expect.objectContaining(cities[1]))
  expect(screen.queryByTestId('sheet')).toBeNull()
  expect(searches()).toEqual([''])
  press('City, Austin')
  type('x')
  press('close')
  expect(searches()).toEqual(['', 'x', ''])
})

test('a text that finds nothing leaves every option, and a field that gets locked closes its list', () => {
  const draw = (disabled: boolean) =>
    wrap(<SelectField name="city" label="City" options={cities} disabled={disabled} onChange={() => {}} />)
  render(draw(false))
  press('City')
  type('bostn')
  expect(screen.getAllByRole('checkbox')).toHaveLength(1)
  type('xyxyxy')
  expect(screen.getAllByRole('checkbox')).toHaveLength(2)
  screen.rerender(draw(true))
  screen.rerender(draw(false))
  expect(screen.queryByTestId('sheet')).toBeNull()
})

test('a field waits for its first options, but stays open while a search loads others', async () => {
  const replies: Record<string, (found: string[]) => void> = {}
  const reply = async (search: string, found: string[]) => {
    await waitFor(() => expect(replies).toHaveProperty([search]))
    act(() => replies[search]?.(found))
  }
  const fetchPage = async ({ queryKey: [, search] }: { queryKey: readonly [string, string] }) => {
    const found = await new Promise<string[]>((resolve) => (replies[search] = resolve))
    return { records: found.map((label) => ({ label, value: label })), total_pages: 1, total_records: found.length }
  }
  function City() {
    const query = useFormSelectQuery((search) => ['cities', search] as const, fetchPage)
    return <FormSelectField name="city" label="City" {...query} />
  }
  show(
    <Form initialValues={{ city: 'Austin' }}>
      <City />
    </Form>,
  )
  expect(screen.getByRole('button', { name: 'Loading...' })).toBeDisabled()
  await reply('', ['Austin'])
  fireEvent.press(await screen.findByRole('button', { name: 'City, Austin' }))
  type('bo')
  expect(await screen.findByText('Loading...')).toBeOnTheScreen()
  await reply('bo', ['Boston'])
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Boston' }))
  // The first options come back without it.
  expect(screen.getByRole('button', { name: 'City, Boston' })).toBeEnabled()
  press('City, Boston')
  type('x')
  await reply('x', [])
  expect(await screen.findByText('No results found')).toBeOnTheScreen()
})

test('what a search leaves out stays chosen, also what the form held from the start', () => {
  function Cities() {
    const [search, setSearch] = useState('')
    const found = cities.filter(({ label }) => label.toLowerCase().includes(search))
    return (
      <FormMultiSelectField
        name="cities"
        label="Cities"
        options={found}
        filtering={false}
        onTextInputChange={setSearch}
      />
    )
  }
  show(
    <Form initialValues={{ cities: ['Austin'] }}>
      <Cities />
    </Form>,
  )
  press('Cities, Austin')
  type('bo')
  fireEvent.press(screen.getByRole('checkbox', { name: 'Boston' }))
  expect(screen.getByRole('button', { name: 'Cities, Austin, Boston' })).toBeOnTheScreen()
})

test('options that could not be read are read again where the resident says so, page by page', async () => {
  const replies = [Error('cut off'), 'Austin', Error('cut off'), 'Boston']
  const fetchPage = async () => {
    const reply = replies.shift()
    if (typeof reply !== 'string') throw reply
    return { records: [{ label: reply, value: reply }], total_pages: 2, total_records: 2 }
  }
  function City() {
    const { options, ...query } = useSelectQuery(() => ['pages'], fetchPage)
    return <SelectField name="city" label="City" options={options} onChange={() => {}} {...query} />
  }
  show(<City />)
  press('City')
  expect(await screen.findByText('Error loading')).toBeOnTheScreen()
  press('Try again')
  expect(await screen.findByRole('checkbox', { name: 'Austin' })).toBeOnTheScreen()
  expect(screen.queryByText('Error loading')).toBeNull()

  fireEvent(screen.getByRole('checkbox', { name: 'Austin' }), 'endReached')
  expect(await screen.findByText('Error loading')).toBeOnTheScreen()
  press('Try again')
  expect(await screen.findByRole('checkbox', { name: 'Boston' })).toBeOnTheScreen()
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull()
})
