import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text, View } from 'react-native'
import { Result, type ResultProps } from './Result'

const Mark = () => <Text>icon</Text>
const Picture = () => <View testID="picture" />

test.each<[string, ResultProps, boolean, boolean]>([
  ['an icon takes the place of the status icon', { status: 'error', Icon: Mark }, true, false],
  ['the illustration of the status that of an icon', { status: 'error', Icon: Mark, graphic: true }, false, false],
  ['and the caller’s illustration that of both', { Icon: Mark, graphic: true, Graphic: Picture }, false, true],
])('%s', (_why, props, hasIcon, hasPicture) => {
  render(<Result {...props} />, { wrapper: ThemeProvider })
  expect(screen.queryByText('icon') !== null).toBe(hasIcon)
  expect(screen.queryByTestId('picture') !== null).toBe(hasPicture)
})

test('each action has its own button', () => {
  const goBack = jest.fn()
  const actions = [
    { label: 'Back', onPress: goBack },
    { label: 'Try Again', disabled: true },
  ]
  render(<Result title="No answer" actions={actions} />, { wrapper: ThemeProvider })
  fireEvent.press(screen.getByRole('button', { name: 'Back' }))
  expect(goBack).toHaveBeenCalledTimes(1)
  expect(screen.getByRole('button', { name: 'Try Again' })).toBeDisabled()
})
