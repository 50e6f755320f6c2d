import { ThemeProvider } from '@habitra/tokens'
import { render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { Avatar, AvatarGroup } from '.'

test.each([
  [3, 4, ['AX', 'BX', 'CX']],
  [4, 4, ['AX', 'BX', 'CX', '+1']],
  [3, 1, ['+3']],
])('%d avatars in a group of at most %d', (count, max, texts) => {
  render(
    <AvatarGroup max={max}>
      {['ax', 'bx', 'cx', 'dx'].slice(0, count).map((text) => (
        <Avatar key={text} text={text} />
      ))}
    </AvatarGroup>,
    { wrapper: ThemeProvider },
  )
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts)
})

test('an emoji at the start of a name stays whole', () => {
  render(<Avatar text="🌵 José" size="x-small" />, { wrapper: ThemeProvider })
  expect(screen.getByText('🌵')).toBeTruthy()
})

test('a group takes nothing but avatars', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const draw = () => render(<AvatarGroup>{[<View key="a" />]}</AvatarGroup>, { wrapper: ThemeProvider })
  expect(draw).toThrow('children of AvatarGroup must be Avatar')
})
