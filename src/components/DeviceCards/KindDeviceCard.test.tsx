import { DeviceConfig } from '@habitra/device-kit'
import { toDevice } from '@habitra/device-kit/fixtures'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { TestProviders } from '../../utils/testProviders'
import { KindDeviceCard } from './KindDeviceCard'

const draw = (level: string, mutate = jest.fn()) => (
  <DeviceConfig.Provider isConfigLoaded>
    <KindDeviceCard kind="dimmer" device={toDevice('switch_multilevel', { level })} mutate={mutate} />
  </DeviceConfig.Provider>
)

test('a drag that turns into scrolling leaves the level that the light has got meanwhile', () => {
  const { rerender } = render(draw('40'), { wrapper: TestProviders })
  const track = () => screen.getAllByRole('slider', { includeHiddenElements: true }).at(-1) ?? screen.root
  const touch = (phase: 'Grant' | 'Move' | 'Terminate', x = 0) =>
    fireEvent(track(), `responder${phase}`, { nativeEvent: { locationX: x, pageX: x, pageY: 0 } })
  fireEvent(track(), 'layout', { nativeEvent: { layout: { width: 200 } } })
  touch('Grant', 80)
  touch('Move', 100)
  expect(screen.getByText('Set to 50%')).toBeTruthy()
  rerender(draw('70'))
  touch('Terminate')
  expect(screen.getByText('Set to 70%')).toBeTruthy()
})

test('a level that a screen reader has chosen goes when the light refuses it', async () => {
  jest.useFakeTimers()
  const refuse = jest.fn().mockRejectedValue(new Error('422'))
  render(draw('40', refuse), { wrapper: TestProviders })
  const [slider = screen.root] = screen.getAllByRole('slider')
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'increment_by_10' } })
  expect(screen.getByText('Setting to 50%...')).toBeTruthy()
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(refuse).toHaveBeenCalled()
  expect(screen.getByText('Set to 40%')).toBeTruthy()
})
