import { ThemeProvider } from '@habitra/tokens'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { BannerAction } from '../Banner'
import { DialogAction } from '../Dialog'
import { ListItemTouchableContainer } from '../ListItem'
import { PressableOpacity } from '../PressableOpacity'
import { Button } from './Button'

test.each([
  ['a button', (onPress: () => void) => <Button onPress={onPress}>Send</Button>],
  ['the action of a dialog', (onPress: () => void) => <DialogAction text="Send" onPress={onPress} />],
  ['the action of a banner', (onPress: () => void) => <BannerAction label="Send" onPress={onPress} />],
  ['a row', (onPress: () => void) => <ListItemTouchableContainer role="button" onPress={onPress} />],
  ['a bare press area', (onPress: () => void) => <PressableOpacity role="button" onPress={onPress} />],
])('%s pressed twice acts once, and again after its request has ended', async (_what, draw) => {
  const ends: (() => void)[] = []
  const onPress = jest.fn(() => new Promise<void>((end) => ends.push(end)))
  render(draw(onPress), { wrapper: ThemeProvider })
  const press = () => fireEvent.press(screen.getByRole('button'))
  press()
  press()
  expect(onPress).toHaveBeenCalledTimes(1)
  await act(async () => ends[0]?.())
  press()
  expect(onPress).toHaveBeenCalledTimes(2)
})
