/*
 * Checks the detail views by what they draw: which buttons are there and enabled, when a command
 * reaches `mutate`, and what the badge and the chip show meanwhile. `draw` places a view in a home
 * where locks have the options of the scene editors, so a lock starts with a static badge and no
 * debounce unless a test passes its own. Time is faked, and a test has to advance it for timers to
 * fire.
 */
import { toDevice } from '@habitra/device-kit/fixtures'
import { ActivityIndicator } from '@habitra/shared-ui'
import { ThemeProvider } from '@habitra/tokens'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import type { ComponentType, PropsWithChildren, ReactElement } from 'react'
import { DeviceConfig, type DeviceRecord, type DeviceStateOptions } from '..'
import {
  DeviceFlowSensor,
  DeviceGarageDoor,
  DeviceLock,
  DeviceRepeaterDetails,
  DeviceShades,
  DeviceThermostat,
  type DeviceDetailProps,
} from '.'

beforeEach(() => jest.useFakeTimers())

/**
 * Shared by the tests; the infinite `gcTime` keeps finished mutations from leaving a clean-up
 * timer behind.
 */
const client = new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } })

/** As the editors of a scene have it: the choice shows at once, and nothing says what the device does. */
const asInEditors: DeviceStateOptions = {
  isBadgeStatic: true,
  debounceMutation: false,
  labels: { lock: { status: { subtitle: null } } },
}

const Home = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>
    <ThemeProvider>
      <DeviceConfig.Provider isConfigLoaded deviceStateOptions={{ lock: asInEditors }}>
        {children}
      </DeviceConfig.Provider>
    </ThemeProvider>
  </QueryClientProvider>
)
const draw = (view: ReactElement) => render(view, { wrapper: Home })

const lock = toDevice('entry_control', { locked: 'true' })
/**
 * Never settles, so a command stays under way and its loading state can be looked at.
 */
const mutate = jest.fn((): Promise<unknown> => new Promise(() => {}))
/**
 * Tells the badges apart during a command: the moving one has a spinner, the static one none.
 */
const countSpinners = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length

test("an editor's device shows its picture and its commands, and reports a choice at once", async () => {
  // The empty name and the null subtitle leave the header with nothing to draw, so the buttons
  // must appear without it.
  draw(<DeviceLock device={{ ...lock, name: '' }} mutate={mutate} />)
  expect(screen.queryByTestId('chip')).toBeNull()
  fireEvent.press(screen.getByRole('button', { name: 'Unlock' }))
  // Even with no debounce the call isn't expected within the press itself; a millisecond of fake
  // time, with the promises that settle in it, is enough.
  await act(() => jest.advanceTimersByTimeAsync(1))
  expect(mutate).toHaveBeenCalledWith({ id: 7, attributes: [{ name: 'locked', state: 'false' }] })
  expect(countSpinners()).toBe(0)
})

test('options of its own take the place of those of the kind: the badge moves, and the chip is back and read out', async () => {
  // An empty object suffices, because the options of the kind are replaced as a whole and not
  // merged: the static badge, the null subtitle and the missing debounce all go together.
  draw(<DeviceLock device={lock} mutate={mutate} deviceStateOptions={{}} />)
  fireEvent.press(screen.getByRole('button', { name: 'Unlock' }))
  // 200 ms lies within the default debounce of 350, so the chip and the spinner have to show the
  // command before that wait is over.
  await act(() => jest.advanceTimersByTimeAsync(200))
  expect(within(screen.UNSAFE_getByProps({ 'aria-live': 'polite' })).getByText('Unlocking...')).toBeTruthy()
  expect(countSpinners()).toBe(1)
})

// `all` counts the buttons drawn and `enabled` those that can be pressed. A lock with no
// attributes stands for the home that is taken over. The valve is the one row where the counts
// differ: two buttons drawn, none enabled.
test.each<[why: string, View: ComponentType<DeviceDetailProps>, device: DeviceRecord, enabled: number, all: number]>([
  ['a lock that is reached takes commands', DeviceLock, lock, 2, 2],
  ['none that is offline', DeviceLock, { ...lock, online: false }, 0, 0],
  ['nor in a home that is taken over', DeviceLock, { ...lock, attributes: [] }, 0, 0],
  ['nor shades', DeviceShades, toDevice('shade_control', { level: '0' }, { online: false }), 0, 0],
  ['nor a thermostat', DeviceThermostat, toDevice('thermostat', { mode: 'heat' }, { online: false }), 0, 0],
  ['nor a door', DeviceGarageDoor, toDevice('garage_door_controller', { open: 'true' }, { online: false }), 0, 0],
  ['a valve keeps its buttons in sight', DeviceFlowSensor, toDevice('sensor_flow', {}, { online: false }), 0, 2],
])('%s', (_why, View, device, enabled, all) => {
  draw(<View device={device} mutate={mutate} />)
  expect(screen.queryAllByRole('button')).toHaveLength(all)
  expect(screen.queryAllByRole('button', { disabled: false })).toHaveLength(enabled)
})

// 72 °F is 22.22 °C, so the expected "22.0°C" shows that the formatter rounds more coarsely than
// to a tenth. In the second row the humidity of 0 leaves only the temperature.
test.each([
  [
    'readings are shown in the scale of the home',
    { status: 'noAlert', temperature: 72, humidity: 45 },
    ['45%', '22.0°C'],
  ],
  ['a reading of nothing is none', { status: 'noAlert', temperature: 72, humidity: 0 }, ['22.0°C']],
  ['a repeater that says nothing has none', { status: 'unknown', temperature: 72, humidity: 45 }, []],
] as const)('%s', (_why, readings, texts) => {
  draw(
    <DeviceRepeaterDetails {...readings} temperatureScale="celsius" alerts={{ humidity: false, temperature: false }} />,
  )
  // The pattern matches whatever text isn't empty, so this lists all the text on the screen in
  // order, and a skeleton adds nothing to it.
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(texts)
})
