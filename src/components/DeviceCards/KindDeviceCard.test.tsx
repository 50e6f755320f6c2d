import { DeviceConfig } from '@habitra/device-kit'
import { toDevice } from '@habitra/device-kit/fixtures'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { TestProviders } from '../../utils/testProviders'
import { KindDeviceCard } from './KindDeviceCard'

const draw = (level: string) => (
  <DeviceConfig.Provider isConfigLoaded>
    <KindDeviceCard kind="dimmer" device={toDevice('switch_multilevel', { level })} mutate={jest.fn()} />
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
