/*
 * Checks the controls where a case is decided or a value converted: which sliders a mode brings,
 * the way of a setpoint to Celsius and back, what the buttons of a valve report, and which devices
 * get a card. A simple slider takes the place of the real one, so that a press is enough to move
 * it.
 */
import { toDevice } from '@habitra/device-kit/fixtures'
import type { SliderProps } from '@habitra/shared-ui'
import { ThemeProvider } from '@habitra/tokens'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Text } from 'react-native'
import { DeviceConfig } from '..'
import { DeviceCards, DeviceFlowSensorControls, DeviceThermostatControls } from '.'

/**
 * Reports 20.5 on a press, whatever it shows. The formatted value is its only child, which is what
 * `show` reads back.
 */
const Slider = ({ value, formatValue, onValueChange }: SliderProps) => (
  <Text testID="slider" onPress={() => onValueChange(20.5)}>
    {formatValue?.(value)}
  </Text>
)

/**
 * Returns the texts of the sliders in the order drawn, heating before cooling. `props` is spread
 * last, so a test can override each of the defaults.
 */
function show(props: Partial<ComponentProps<typeof DeviceThermostatControls>>) {
  const thermostat = { status: 'heat', heatingSetpoint: 68, coolingSetpoint: 74 } as const
  render(
    <DeviceThermostatControls
      {...thermostat}
      onMode={() => {}}
      onFanMode={() => {}}
      SliderComponent={Slider}
      {...props}
    />,
    { wrapper: ThemeProvider },
  )
  return screen.queryAllByTestId('slider').map(({ props: { children } }) => children)
}

test.each([
  ['auto', ['68°F', '74°F']],
  ['cool', ['74°F']],
  ['emergency_heat', ['68°F']],
  ['off', []],
  [undefined, []],
] as const)('the sliders of mode "%s" are those that count in it', (mode, setpoints) => {
  expect(show({ mode })).toEqual(setpoints)
})

test('a setpoint is shown in the scale of the home, and comes back in degrees Fahrenheit', () => {
  const onHeatingSetpointChange = jest.fn()
  // 68 °F is (68 − 32) × 5/9 = 20 °C. The press then sends 20.5, and 20.5 × 9/5 + 32 gives the
  // 68.9 expected below.
  expect(show({ mode: 'heat', thermostatScale: 'celsius', onHeatingSetpointChange })).toEqual(['20.0°C'])
  fireEvent.press(screen.getByTestId('slider'))
  expect(onHeatingSetpointChange).toHaveBeenCalledWith(68.9)
})

test('a valve is told from where it turns, and not when its button is disabled', () => {
  const [onOpen, onClose] = [jest.fn(), jest.fn()]
  render(<DeviceFlowSensorControls status="leakOpen" openDisabled onOpen={onOpen} onClose={onClose} />, {
    wrapper: ThemeProvider,
  })
  // Pressing the enabled button as well proves that presses do arrive, so the silence of Open is
  // due to its being disabled.
  fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  fireEvent.press(screen.getByRole('button', { name: 'Open' }))
  expect(onClose).toHaveBeenCalledWith('leakOpen')
  expect(onOpen).not.toHaveBeenCalled()
})

test('the list leaves out a device that has no kind, and shows the others', async () => {
  // Keeps the expected warning out of the test output and lets it be counted: one for the whole
  // render.
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  const devices = [toDevice('toaster', {}, { id: 1, name: 'Toaster' }), toDevice('entry_control', { locked: 'true' })]
  // With an infinite `gcTime` React Query starts no clean-up timer for mutations that could
  // outlive the test.
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } })}>
      <ThemeProvider>
        <DeviceConfig.Provider isConfigLoaded>
          <DeviceCards devices={devices} mutate={() => Promise.resolve()} />
        </DeviceConfig.Provider>
      </ThemeProvider>
    </QueryClientProvider>,
  )
  // Waiting for the lock comes first; otherwise the toaster could be missing just because nothing
  // is drawn yet.
  expect(await screen.findByText('Front Door')).toBeTruthy()
  expect(screen.queryByText('Toaster')).toBeNull()
  expect(warn).toHaveBeenCalledTimes(1)
  warn.mockRestore()
})
