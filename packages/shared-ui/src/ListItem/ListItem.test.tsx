import { ThemeProvider } from '@habitra/tokens'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Text } from 'react-native'
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable'
import {
  ListItemCircularProgress,
  ListItemTouchableContainer,
  ListItemValue,
  SwipeableRow,
  type ListItemTouchableProps,
} from '.'
import { NativePlatformProvider } from '../Platform'

const navigate = jest.fn()
const hooks = { useNavigation: () => ({ navigate }) }

const draw = (view: ReactElement) =>
  render(
    <ThemeProvider>
      <NativePlatformProvider components={{}} modules={{}} hooks={hooks}>
        {view}
      </NativePlatformProvider>
    </ThemeProvider>,
  )

const drawRow = (props: ListItemTouchableProps) =>
  draw(
    <ListItemTouchableContainer {...props}>
      <ListItemValue>Wi-Fi</ListItemValue>
    </ListItemTouchableContainer>,
  )

beforeEach(() => navigate.mockClear())

test.each([
  ['a name', 'Hub', ['Hub']],
  ['a name and its parameters', { name: 'Hub', params: { id: 4 } }, ['Hub', { id: 4 }]],
])('a row runs its own handler, then opens a route given by %s', (_why, to, route) => {
  const onPress = jest.fn(() => expect(navigate).not.toHaveBeenCalled())
  drawRow({ to, onPress })
  fireEvent.press(screen.getByRole('link', { name: 'Wi-Fi' }))
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(navigate.mock.calls).toEqual([route])
})

test('a finger that drags a row takes the press from it', async () => {
  // The gesture layer misses its own thread here.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  drawRow({ onPress: jest.fn(), swipeRightActions: () => [] })
  await act(async () => {})
  const send = (name: string, pageX: number) =>
    fireEvent(screen.getByRole('link', { name: 'Wi-Fi' }), name, { nativeEvent: { pageX } })
  send('touchStart', 200)
  expect([195, 150].map((x) => send('moveShouldSetResponderCapture', x))).toEqual([false, true])
})

test('a card that is swiped away takes the press from its buttons, but not the slider from the finger', async () => {
  // The gesture layer misses its own thread here.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const card = (enabled: boolean) => (
    <SwipeableRow enabled={enabled} rightBackdrop={<Text>Delete</Text>}>
      <Text>Save changes</Text>
    </SwipeableRow>
  )
  render(card(true))
  await act(async () => {})
  const isTaken = () =>
    fireEvent(screen.getByText('Save changes'), 'moveShouldSetResponderCapture', { nativeEvent: { pageX: 50 } })
  expect(isTaken()).toBe(true)
  screen.rerender(card(false))
  expect(isTaken()).toBeUndefined()
})

test('a tap on an open row only closes it', async () => {
  // The gesture layer misses its own thread here.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  drawRow({ onPress: jest.fn(), swipeRightActions: () => [] })
  await act(async () => {})
  const isTaken = () => fireEvent(screen.getByRole('link', { name: 'Wi-Fi' }), 'startShouldSetResponderCapture')
  const { onSwipeableWillOpen, onSwipeableWillClose } = screen.UNSAFE_getByType(Swipeable).props
  expect(isTaken()).toBe(false)
  void act(() => onSwipeableWillOpen())
  expect(isTaken()).toBe(true)
  void act(() => onSwipeableWillClose())
  expect(isTaken()).toBe(false)
})

test('a row keeps its buttons behind it, which can close it', async () => {
  // The gesture layer misses its own thread here.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const forget = jest.fn()
  drawRow({ swipeRightActions: ({ close }) => [{ content: null, label: 'Forget', onPress: () => forget(close) }] })
  await act(async () => {})
  fireEvent(screen.getByRole('button', { name: 'Forget' }), 'click')
  expect(forget).toHaveBeenCalledWith(expect.any(Function))
})

test.each([
  [12.5, 'percentage', '12.5%'],
  [-5, 'percentage', '0%'],
  [120, 'number', '100 '],
  [40, 'none', '  '],
] as const)('%d in a ring that shows %s reads "%s"', (progress, labelVariation, text) => {
  draw(<ListItemCircularProgress progress={progress} labelVariation={labelVariation} />)
  expect(screen.getByText(text, { normalizer: (read) => read })).toBeTruthy()
})
