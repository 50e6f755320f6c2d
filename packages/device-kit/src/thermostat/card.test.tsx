import { toDevice } from '@habitra/device-kit/fixtures'
import { ThemeProvider } from '@habitra/tokens'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps, PropsWithChildren } from 'react'
import { AccessibilityInfo } from 'react-native'
import { DeviceConfig, type DeviceRecord } from '..'
import { DeviceThermostatCard } from './DeviceThermostatCard'

beforeEach(() => jest.useFakeTimers())

const client = new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } })
const Home = ({ areReadingsCurrent, children }: PropsWithChildren<{ areReadingsCurrent?: boolean }>) => (
  <QueryClientProvider client={client}>
    <ThemeProvider>
      <DeviceConfig.Provider isConfigLoaded areReadingsCurrent={areReadingsCurrent}>
        {children}
      </DeviceConfig.Provider>
    </ThemeProvider>
  </QueryClientProvider>
)

const states = {
  mode: 'auto',
  fan_mode: 'auto',
  operating_state: 'idle',
  heating_setpoint: '68',
  cooling_setpoint: '74',
  current_temp: '71',
}

function show(
  changes: Record<string, string> = {},
  { device, ...props }: Partial<ComponentProps<typeof DeviceThermostatCard>> = {},
) {
  const mutate = jest.fn((): Promise<unknown> => new Promise(() => {}))
  const draw = (record: DeviceRecord) => <DeviceThermostatCard device={record} mutate={mutate} {...props} />
  const record = toDevice('thermostat', { ...states, ...changes }, device)
  const { rerender } = render(draw(record), { wrapper: Home })
  return { mutate, push: (next: Partial<DeviceRecord>) => rerender(draw({ ...record, ...next })) }
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

test('what is chosen in quick succession goes out as one request, and shows at once', async () => {
  const { mutate } = show()
  press('increment cool setpoint')
  press('increment cool setpoint')
  expect(screen.getByText('76°F')).toBeOnTheScreen()
  press('Fan')
  press('On')
  press('Mode')
  press('Cool')
  expect(screen.getByTestId('chip')).toHaveTextContent('Idle | Fan On')
  expect(screen.queryByText('68°F')).toBeNull()
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(mutate).toHaveBeenCalledTimes(1)
  expect(mutate).toHaveBeenCalledWith({
    id: 7,
    attributes: expect.arrayContaining([
      { name: 'cooling_setpoint', state: '76' },
      { name: 'fan_mode', state: 'on' },
      { name: 'mode', state: 'cool' },
    ]),
  })
})

test.each([
  ['cooling', { operating_state: 'cooling' }, {}, 'Cooling to 74°F'],
  ['emergency heat', { mode: 'emergency_heat', operating_state: 'heating' }, {}, 'Emergency Heating to 68°F'],
  ['off, the fan on', { mode: 'off', fan_mode: 'on' }, {}, 'Fan On'],
  ['a word that nobody knows', { operating_state: 'venting', fan_mode: 'on' }, {}, 'Fan On'],
  ['taken over', {}, { attributes: [] }, 'Unknown'],
  ['offline', { operating_state: 'cooling' }, { online: false }, 'Offline'],
])('%s', (_why, changes, device, text) => {
  show().push(toDevice('thermostat', { ...states, ...changes }, device))
  expect(screen.getByTestId('chip')).toHaveTextContent(text)
})

test('the second half of a double click chooses nothing of what the first has brought', async () => {
  const { mutate } = show()
  const clickTwice = { nativeEvent: { detail: 2 } }
  press('Mode')
  fireEvent.press(screen.getByRole('button', { name: 'Cool' }), clickTwice)
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(mutate).not.toHaveBeenCalled()
  press('Cool')
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(mutate).toHaveBeenCalledTimes(1)
})

test('away mode leaves one button, and a setpoint nobody can step', () => {
  const pause = jest.fn()
  const { push } = show({}, { pause })
  press('Away')
  press('On')
  expect(pause).toHaveBeenCalledWith({ enabled: true, deviceTypes: ['thermostat'] })
  expect(screen.getByTestId('chip')).toHaveTextContent('Enabling Away Mode...')
  expect(screen.getByRole('button', { name: 'Disable Away' })).toBeDisabled()
  push({ paused: true })
  expect(screen.getByText('68°F')).toBeOnTheScreen()
  expect(screen.queryByRole('button', { name: 'increment heat setpoint' })).toBeNull()
  press('Disable Away')
  expect(pause).toHaveBeenLastCalledWith({ enabled: false, deviceTypes: ['thermostat'] })
})

test('the card follows its record: to new limits, and without a setpoint that is no number', () => {
  const { push } = show({ mode: 'cool', cooling_setpoint: '60' })
  const lowest = (value: number) => [{ name: 'min_cool_setpoint', value }]
  push({ ui_control_options: lowest(60) })
  press('decrement cool setpoint')
  expect(screen.getByText('60°F')).toBeOnTheScreen()
  push({ ui_control_options: lowest(55) })
  press('decrement cool setpoint')
  expect(screen.getByText('59°F')).toBeOnTheScreen()
  push(toDevice('thermostat', { ...states, cooling_setpoint: 'unset' }))
  expect(screen.getByText('68°F')).toBeOnTheScreen()
  expect(screen.queryByRole('button', { name: 'increment cool setpoint' })).toBeNull()
})

test.each([
  ['is given up for away mode', async () => null, 0],
  ['goes out when away mode is refused', () => Promise.reject(new Error('refused')), 1],
])('a step that still waits %s', async (_why, pause, sent) => {
  const { mutate } = show({}, { pause })
  press('increment cool setpoint')
  press('Away')
  press('On')
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(mutate).toHaveBeenCalledTimes(sent)
})

test('what was read long ago is neither shown nor in the way of a choice', () => {
  const record = toDevice('thermostat', { ...states, mode: 'cool', operating_state: 'cooling' })
  render(
    <Home areReadingsCurrent={false}>
      <DeviceThermostatCard device={record} mutate={() => new Promise(() => {})} />
    </Home>,
  )
  expect(screen.getByTestId('chip')).toHaveTextContent('Loading...')
  expect(screen.queryByText('74°F')).toBeNull()
  press('Mode')
  expect(screen.getByRole('button', { name: 'Cool' })).toBeEnabled()
})

test('a step is read out, but not that the setpoint is read anew at a return to the app', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear()
  const draw = (areReadingsCurrent: boolean) => (
    <Home areReadingsCurrent={areReadingsCurrent}>
      <DeviceThermostatCard
        device={toDevice('thermostat', { ...states, mode: 'cool' })}
        mutate={() => new Promise(() => {})}
      />
    </Home>
  )
  const { rerender } = render(draw(false))
  expect(screen.getByText('--')).toBeTruthy()
  for (const isCurrent of [true, false, true]) rerender(draw(isCurrent))
  expect(screen.getByText('74°F')).toBeTruthy()
  expect(announce).not.toHaveBeenCalled()
  press('increment cool setpoint')
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['75°F'])
  announce.mockRestore()
})

test('an offline thermostat offers help in place of its buttons', () => {
  show({}, { device: toDevice('thermostat', states, { online: false }), troubleshoot: jest.fn() })
  expect(screen.getByRole('button', { name: 'Troubleshoot' })).toBeEnabled()
  expect(screen.queryByRole('button', { name: 'Mode' })).toBeNull()
})
