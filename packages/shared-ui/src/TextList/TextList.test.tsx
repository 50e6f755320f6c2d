import { ThemeProvider } from '@habitra/tokens'
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { OrderedList, OrderedListItem, UnorderedList, UnorderedListItem } from '.'
import { getMarker } from './markers'

test.each([
  ['numeric', [1, 12], ['1', '12']],
  ['upperAlpha', [1, 26, 27, 28, 52, 53, 0], ['A', 'Z', 'AA', 'BB', 'ZZ', 'AAA', '']],
  ['lowerAlpha', [30], ['dd']],
  ['upperRoman', [4, 9, 14, 40, 1994, 3999, 4000, 0], ['IV', 'IX', 'XIV', 'XL', 'MCMXCIV', 'MMMCMXCIX', 'MMMM', '']],
  ['lowerRoman', [4], ['iv']],
] as const)('%s numbers', (type, positions, markers) => {
  expect(positions.map((position) => getMarker(type, position))).toEqual(markers)
})

const shownMarkers = (pattern: RegExp) =>
  screen.getAllByText(pattern, { includeHiddenElements: true }).map(({ props }) => props.children)

test('a list numbers what is there, whatever its items say, and an inner one for itself', () => {
  render(
    <OrderedList type="upperRoman">
      <OrderedListItem index={7} type="numeric">
        <Text>Lock the door</Text>
      </OrderedListItem>
      {false}
      <OrderedListItem>
        <Text>Go</Text>
        <OrderedList>
          <OrderedListItem />
        </OrderedList>
      </OrderedListItem>
    </OrderedList>,
    { wrapper: ThemeProvider },
  )
  expect(shownMarkers(/\.$/)).toEqual(['I.', 'II.', '1.'])
})

test('each inner list has the next bullet, whatever it asks for', () => {
  const nest = (depth: number) => (
    <UnorderedList type={depth < 4 ? 'square' : undefined}>
      <UnorderedListItem>{depth > 1 && nest(depth - 1)}</UnorderedListItem>
    </UnorderedList>
  )
  render(nest(4), { wrapper: ThemeProvider })
  expect(shownMarkers(/^.$/)).toEqual(['•', '◦', '▪', '•'])
})

test('another child is shown, with a warning', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {})
  render(
    <UnorderedList>
      <Text>Stray</Text>
    </UnorderedList>,
    { wrapper: ThemeProvider },
  )
  expect(screen.getByText('Stray')).toBeTruthy()
  expect(warn).toHaveBeenCalledWith('children of UnorderedList should always be UnorderedListItem')
})
