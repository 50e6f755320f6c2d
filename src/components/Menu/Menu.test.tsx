import { Typography } from '@habitra/native-ui'
import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { TestProviders } from '../../utils/testProviders'
import { Menu, MenuHeader, type MenuProps } from '.'
import { getBattery } from './MenuHeader'

const metrics = { frame: { x: 0, y: 0, width: 360, height: 740 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } }
const onClose = jest.fn()

const inApp = (props: Partial<MenuProps>) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <NavigationContainer>
      <TestProviders>
        <Menu visible onClose={onClose} {...props} />
      </TestProviders>
    </NavigationContainer>
  </SafeAreaProvider>
)
const show = (props: Partial<MenuProps>) => render(inApp(props))

beforeEach(() => {
  onClose.mockReset()
  jest.useFakeTimers()
})

test('an option closes the menu at once and acts when it has gone, though its card may have gone, too', () => {
  const onPress = jest.fn()
  show({ options: [{ label: 'Rename', onPress }, { label: 'Rename' }] })
  fireEvent.press(screen.getAllByRole('menuitem', { name: 'Rename' })[0] ?? screen.root)
  expect(onClose).toHaveBeenCalledTimes(1)
  screen.unmount()
  expect(onPress).not.toHaveBeenCalled()
  act(() => jest.advanceTimersByTime(500))
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('a second tap that a busy phone delivers once the menu is closing does nothing', () => {
  const onPress = jest.fn()
  const options = [{ label: 'Add to dashboard', onPress }]
  show({ options })
  onClose.mockImplementation(() => screen.rerender(inApp({ options, visible: false })))
  fireEvent.press(screen.getByRole('menuitem'))
  // The phone has found the option under the finger while the menu still stood there.
  const { onClick } = screen.getByRole('menuitem', { hidden: true }).props
  act(() => void onClick({ nativeEvent: {} }))
  act(() => jest.advanceTimersByTime(500))
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('closing is up to whoever opened the menu', () => {
  show({ footer: <Typography>Hub offline</Typography> })
  fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(onClose).toHaveBeenCalledTimes(1)
  expect(screen.getByText('Hub offline')).toBeTruthy()
})

test('only a name that can be changed can be pressed', () => {
  const onPress = jest.fn()
  show({ header: <MenuHeader name="Front Door" batteryLevel={0} /> })
  expect(screen.getByText('0% Battery')).toBeTruthy()
  expect(screen.queryByRole('button', { name: 'Front Door' })).toBeNull()
  expect(screen.getByRole('heading', { name: 'Front Door' })).toBeEnabled()
  show({ header: <MenuHeader name="Front Door" onPress={onPress} /> })
  expect(screen.queryByText(/Battery/)).toBeNull()
  fireEvent.press(screen.getByRole('button', { name: 'Front Door' }))
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('the colour of a battery changes at 50 and 25 per cent', () => {
  expect([51, 50, 26, 25].map((level) => getBattery(level).color)).toEqual(['success', 'warning', 'warning', 'error'])
})
