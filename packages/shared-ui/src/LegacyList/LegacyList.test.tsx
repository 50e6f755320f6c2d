import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import {
  LegacyCard,
  LegacyCardFlatListNV,
  LegacyFlatListFooterLoader,
  LegacyListItem,
  LegacySelectableFlatList,
  LegacySelectableListItem,
} from '.'

const rooms = [
  { id: 'a', code: 7, label: 'Bath' },
  { id: 'b', code: 8, label: 'Kitchen' },
]

test('a press reports what tells the choice apart, and rows follow all that they are told', () => {
  const onSelectItem = jest.fn()
  const toList = (selected: number[], disabled = false) => (
    <LegacySelectableFlatList
      data={rooms}
      selectedKey="code"
      renderItem={(row) => <LegacySelectableListItem {...row} />}
      {...{ selected, onSelectItem, disabled }}
    />
  )
  const { rerender } = render(toList([8]), { wrapper: ThemeProvider })
  fireEvent.press(screen.getByRole('checkbox', { name: 'Kitchen', checked: true }))
  fireEvent.press(screen.getByRole('checkbox', { name: 'Bath', checked: false }))
  expect(onSelectItem.mock.calls).toEqual([[8], [7]])

  rerender(toList([7], true))
  fireEvent.press(screen.getByRole('checkbox', { name: 'Bath', checked: true }))
  expect(onSelectItem).toHaveBeenCalledTimes(2)
})

test.each([
  ['a row without a value', <LegacyListItem key="" item={{ label: 'Battery', value: '' }} />, ['Battery', 'N/A']],
  ['a value that is drawn', <LegacyListItem key="" item={{ value: <Text>Full</Text> }} />, ['Full']],
  ['one page needs no foot', <LegacyFlatListFooterLoader key="" totalPages={1} recordsLoaded />, []],
  ['the next of two pages', <LegacyFlatListFooterLoader key="" totalPages={2} />, ['Fetching more results...']],
  [
    'cards to come',
    <LegacyCardFlatListNV key="" renderItem={() => null} title="News" ListEmptyComponent={<Text>None</Text>} />,
    ['News', 'None'],
  ],
  [
    'a drawn header wins',
    <LegacyCard key="" header={<Text>Drawn</Text>} title="Title" body="Body" />,
    ['Drawn', 'Body'],
  ],
])('%s', (_why, view, texts) => {
  render(view, { wrapper: ThemeProvider })
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(texts)
})
