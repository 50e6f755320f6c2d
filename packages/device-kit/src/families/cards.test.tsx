import { ThemeProvider } from '@habitra/tokens'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Profiler, type ComponentType, type PropsWithChildren } from 'react'
import { Text } from 'react-native'
import {
  DeviceConfig,
  DeviceContactSensorCard,
  DeviceDimmerCard,
  DeviceFlowSensorCard,
  DeviceGarageDoorCard,
  DeviceLockCard,
  DeviceShadesCard,
  DeviceSirenCard,
  DeviceSwitchCard,
  type DeviceCardProps,
  type DeviceRecord,
} from '..'
import { toDevice } from '@habitra/device-kit/fixtures'

beforeEach(() => jest.useFakeTimers())

const client = new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } })
const onMessage = jest.fn()

const Home = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>
    <ThemeProvider>
      <DeviceConfig.Provider isConfigLoaded onMessage={onMessage} config={{ temperatureScale: 'celsius' }}>
        {children}
      </DeviceConfig.Provider>
    </ThemeProvider>
  </QueryClientProvider>
)

type Card = ComponentType<DeviceCardProps>

function show(Card: Card, device: DeviceRecord, props: Partial<DeviceCardProps> = {}) {
  onMessage.mockClear()
  const mutate = jest.fn((): Promise<unknown> => new Promise(() => {}))
  const draw = (record: DeviceRecord) => <Card device={record} mutate={mutate} {...props} />
  const { rerender, unmount } = render(draw(device), { wrapper: Home })
  return { mutate, unmount, push: (record: DeviceRecord) => rerender(draw(record)) }
}

const status = () => screen.getByTestId('chip')
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
const buttons = () =>
  screen
    .getAllByTestId('DeviceCardAction')
    .map(({ props }) => (props.accessibilityState?.disabled ? 'disabled' : 'enabled'))

type States = Record<string, string>

test.each<[Card, string, States, string, string, string, States, string]>([
  [
    DeviceLockCard,
    'entry_control',
    { locked: 'true' },
    'Locked',
    'Unlock',
    'Unlocking...',
    { locked: 'false' },
    'Unlocked',
  ],
  [
    DeviceLockCard,
    'entry_control',
    { locked: 'false' },
    'Unlocked',
    'Lock',
    'Locking...',
    { locked: 'true' },
    'Locked',
  ],
  [DeviceSwitchCard, 'switch_binary', { on: 'false' }, 'Off', 'On', 'Turning On...', { on: 'true' }, 'On'],
  [
    DeviceGarageDoorCard,
    'garage_door_controller',
    { open: 'true' },
    'Open',
    'Close',
    'Closing...',
    { open: 'false' },
    'Closed',
  ],
  [
    DeviceFlowSensorCard,
    'sensor_flow',
    { open: 'true', leak: 'true' },
    'Opened, Leak Detected',
    'Close',
    'Closing...',
    { open: 'false', leak: 'true' },
    'Closed, Leak Detected',
  ],
  [
    DeviceDimmerCard,
    'switch_multilevel',
    { level: '40' },
    'Set to 40%',
    'Off',
    'Turning off...',
    { level: '0' },
    'Off',
  ],
  [
    DeviceShadesCard,
    'shade_control',
    { level: '0' },
    'Closed',
    'Open',
    'Setting to 100%...',
    { level: '100' },
    'Set to 100%',
  ],
])(
  '%p of %s at %p reads "%s"; "%s" shows "%s" at once, sends %p and ends at "%s"',
  async (Card, type, states, before, button, meanwhile, sent, after) => {
    const { mutate, push } = show(Card, toDevice(type, states))
    expect(status()).toHaveTextContent(before)
    press(button)
    expect(status()).toHaveTextContent(meanwhile)
    await wait(350)
    expect(mutate).toHaveBeenCalledWith({
      id: 7,
      attributes: Object.entries(sent).map(([name, state]) => ({ name, state })),
    })
    push(toDevice(type, sent))
    expect(status()).toHaveTextContent(after)
    await wait(60_000)
    expect(onMessage).not.toHaveBeenCalled()
  },
)

test('a refused command goes back to what the lock last said', async () => {
  const { mutate } = show(DeviceLockCard, toDevice('entry_control', { locked: 'false' }))
  mutate.mockRejectedValue(new Error('Request failed with status code 422'))
  press('Lock')
  await wait(350)
  expect(status()).toHaveTextContent('Unlocked')
  expect(onMessage).toHaveBeenCalledWith('Action failed. Please try again.', 'error')
})

test('a tapped "Lock" is sent also when the card goes away at once', async () => {
  const { mutate, unmount } = show(DeviceLockCard, toDevice('entry_control', { locked: 'false' }))
  press('Lock')
  unmount()
  await wait(0)
  expect(mutate).toHaveBeenCalledWith({ id: 7, attributes: [{ name: 'locked', state: 'true' }] })
})

test.each<[string, Card, DeviceRecord, string, boolean]>([
  [
    'a jam is told, and can be worked on',
    DeviceLockCard,
    toDevice('entry_control', { locked: 'true', notifications: 'ALARM_TYPE_9_LEVEL_2' }),
    'Jammed',
    true,
  ],
  [
    'an offline lock takes no commands',
    DeviceLockCard,
    toDevice('entry_control', { locked: 'true' }, { online: false }),
    'Offline',
    false,
  ],
  [
    'nor does one that away mode holds',
    DeviceLockCard,
    toDevice('entry_control', { locked: 'true' }, { paused: true }),
    'Paused',
    false,
  ],
  [
    'a garage door does',
    DeviceGarageDoorCard,
    toDevice('garage_door_controller', { open: 'true' }, { paused: true }),
    'Paused',
    true,
  ],
  ['a lock of an apartment that was taken over', DeviceLockCard, toDevice('entry_control', {}), 'Occupied', false],
  [
    'a level that can not be read can not be set',
    DeviceDimmerCard,
    toDevice('switch_multilevel', { on: 'true' }),
    'Unknown',
    false,
  ],
  ['a device that was never read', DeviceShadesCard, toDevice('shade_control', null), 'Loading...', false],
])('%s', (_why, Card, device, text, takesCommands) => {
  show(Card, device)
  expect(status()).toHaveTextContent(text)
  expect(new Set(buttons())).toEqual(new Set([takesCommands ? 'enabled' : 'disabled']))
})

test('an offline device offers help where there is some, and sensors have no other buttons', () => {
  const troubleshoot = jest.fn()
  const device = toDevice('sensor_notification', { contact_broken: 'true' })
  const offline = { title: 'Device is offline', body: 'Look at the door.' }
  const { push } = show(DeviceContactSensorCard, device, {
    troubleshoot,
    deviceStateOptions: { labels: { contactSensor: { offline, status: { noContact: 'Open' } } } },
  })
  expect(status()).toHaveTextContent('Open')
  expect(screen.queryByRole('button')).toBeNull()

  push({ ...device, online: false })
  expect(status()).toHaveTextContent('Offline')
  press('Troubleshoot')
  expect(troubleshoot).toHaveBeenCalledWith({ ...device, online: false })
  press('Use Offline')
  expect(screen.getByText('Look at the door.')).toBeTruthy()
  press('Use Offline')
  expect(screen.queryByText('Look at the door.')).toBeNull()
})

test('water that was turned on and off again before the valve answered is off', async () => {
  const { mutate } = show(DeviceFlowSensorCard, toDevice('sensor_flow', { open: 'false', leak: 'false' }))
  press('Close')
  expect(status()).toHaveTextContent('Closed')
  press('Open')
  await wait(350)
  press('Close')
  expect(status()).toHaveTextContent('Closing...')
  await wait(350)
  const turn = (open: string) => [
    {
      id: 7,
      attributes: [
        { name: 'open', state: open },
        { name: 'leak', state: 'false' },
      ],
    },
  ]
  expect(mutate.mock.calls).toEqual([turn('true'), turn('false')])
})

test('a valve that reads as closed is closed again while an earlier "Open" may still reach it', async () => {
  const closed = toDevice('sensor_flow', { open: 'false', leak: 'false' })
  const { mutate, push } = show(DeviceFlowSensorCard, closed)
  press('Open')
  await wait(350)
  push({ ...closed, battery_level: 50 })
  expect(status()).toHaveTextContent('Closed')
  press('Close')
  expect(status()).toHaveTextContent('Closing...')
  await wait(350)
  expect(mutate).toHaveBeenCalledTimes(2)
})

test('a valve that was never read claims nothing, and can be closed', async () => {
  const { mutate } = show(DeviceFlowSensorCard, toDevice('sensor_flow', { open: null, leak: null }))
  expect(status()).toHaveTextContent('Unknown')
  press('Close')
  expect(status()).toHaveTextContent('Closing...')
  await wait(350)
  expect(mutate).toHaveBeenCalledTimes(1)
})

test('a device that was read long ago takes every command, whatever it read then', async () => {
  const outOfDate = (Card: Card) => (props: DeviceCardProps) => (
    <DeviceConfig.Provider isConfigLoaded areReadingsCurrent={false}>
      <Card {...props} />
    </DeviceConfig.Provider>
  )
  const valve = show(outOfDate(DeviceFlowSensorCard), toDevice('sensor_flow', { open: 'false', leak: 'false' }))
  expect(status()).toHaveTextContent('Loading...')
  press('Close')
  expect(status()).toHaveTextContent('Closing...')
  await wait(350)
  expect(valve.mutate).toHaveBeenCalledTimes(1)
  valve.unmount()

  const jammed = { locked: 'false', notifications: 'ALARM_TYPE_9_LEVEL_1' }
  const door = show(outOfDate(DeviceLockCard), toDevice('entry_control', jammed))
  press('Lock')
  expect(status()).toHaveTextContent('Locking...')
  door.unmount()

  const light = show(outOfDate(DeviceDimmerCard), toDevice('switch_multilevel', { level: '25' }))
  press('Presets')
  press('25%')
  await wait(350)
  expect(light.mutate).toHaveBeenCalledTimes(1)
})

test('a preset that fails leaves the level that the light has', async () => {
  const { mutate } = show(DeviceDimmerCard, toDevice('switch_multilevel', { level: '40' }))
  mutate.mockRejectedValue(new Error('500'))
  press('Presets')
  press('25%')
  expect(status()).toHaveTextContent('Setting to 25%...')
  await wait(350)
  expect(status()).toHaveTextContent('Set to 40%')
  press('Close')
  expect(screen.getByRole('button', { name: 'Presets' })).toBeTruthy()
})

test('fixed texts of the host stand in every state, but a garage door that can not be reached says so', () => {
  const labels = { status: { subtitle: null, title: 'Garage' } }
  const open = toDevice('garage_door_controller', { open: 'true' })
  const { push } = show(DeviceGarageDoorCard, open, { deviceStateOptions: { labels: { garageDoor: labels } } })
  expect(screen.getByText('Garage')).toBeTruthy()
  expect(screen.queryByTestId('chip')).toBeNull()
  push({ ...open, online: false })
  expect(status()).toHaveTextContent('Offline')
})

test('a card opens the menu of its kind, which knows the device and the screen', () => {
  const build = jest.fn((device: DeviceRecord, { uiElement }: { uiElement?: string }) => ({
    options: [{ label: `Rename ${device.name} on ${uiElement}` }],
  }))
  render(
    <Home>
      <DeviceConfig.Provider
        isConfigLoaded
        uiElement="dashboard"
        deviceMenu={{ lock: build }}
        renderMenu={({ visible, options }) => visible && <Text>{options?.[0]?.label}</Text>}
      >
        <DeviceLockCard device={toDevice('entry_control', { locked: 'true' })} mutate={jest.fn()} />
      </DeviceConfig.Provider>
    </Home>,
  )
  expect(screen.queryByText(/Rename/)).toBeNull()
  press('Front Door Menu')
  expect(screen.getByText('Rename Front Door on dashboard')).toBeTruthy()
})

test('a new record redraws the card of its device alone', () => {
  const siren = toDevice('siren', { siren_active: 'false' }, { id: 8, name: 'Siren' })
  const { rerender } = render(<Cards lock={toDevice('entry_control', { locked: 'false' })} siren={siren} />)
  drawn.mockClear()
  rerender(<Cards lock={toDevice('entry_control', { locked: 'true' })} siren={siren} />)
  expect(screen.getByText('Locked')).toBeTruthy()
  expect(new Set(drawn.mock.calls.map(([id]) => id))).toEqual(new Set(['lock']))
})

const drawn = jest.fn()
const send = jest.fn()

const Cards = ({ lock, siren }: { lock: DeviceRecord; siren: DeviceRecord }) => (
  <Home>
    <Profiler id="lock" onRender={drawn}>
      <DeviceLockCard device={lock} mutate={send} />
    </Profiler>
    <Profiler id="siren" onRender={drawn}>
      <DeviceSirenCard device={siren} mutate={send} />
    </Profiler>
  </Home>
)
