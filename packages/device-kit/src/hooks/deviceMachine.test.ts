import { AppState, type AppStateStatus } from 'react-native'
import type { DeviceStateOptions } from '../config/options'
import { toDevice } from '@habitra/device-kit/fixtures'
import type { DeviceRecord } from '../utils/records'
import { createDeviceMachine } from './deviceMachine'

const unlocked = toDevice('entry_control', { locked: 'false' })
const locked = toDevice('entry_control', { locked: 'true' })
const lock = [{ name: 'locked', state: 'true' }]
const unlock = [{ name: 'locked', state: 'false' }]

beforeEach(() => jest.useFakeTimers({ now: 0 }))

/** A card on screen, and what its surroundings hear of it. */
function mount(options?: DeviceStateOptions, device = unlocked) {
  const heard = {
    mutate: jest.fn((): Promise<unknown> => new Promise(() => {})),
    onMutate: jest.fn(),
    onMessage: jest.fn(),
    onScheduleMessage: jest.fn(),
    onCancelMessage: jest.fn(),
    getDevice: jest.fn<DeviceRecord | undefined, []>(),
  }
  const machine = createDeviceMachine({ ...heard, device, options })
  const unmount = machine.start()
  const command = (desiredAttributes: typeof lock) =>
    machine.dispatch({ type: 'setDesiredAttributes', payload: { desiredAttributes } })
  /** What the card is waiting for; "idle" when it shows the device as last read. */
  const shown = () => {
    const { isLoading, desiredAttributes } = machine.getState()
    return isLoading ? desiredAttributes : 'idle'
  }
  return { ...heard, machine, unmount, command, shown }
}

test('a command shows at once, reaches the platform after the wait and ends with the new record', async () => {
  const { machine, command, shown, mutate, onMutate, onMessage, onScheduleMessage, onCancelMessage } = mount({
    timeout: 10_000,
  })
  command(lock)
  expect(shown()).toEqual(lock)
  expect(onMutate).toHaveBeenCalledWith({ device: unlocked, attributes: lock, meta: undefined })
  const notice = [expect.any(Number), new Date(10_000), 'Action failed. Please try again.', 'max']
  expect(onScheduleMessage.mock.calls).toEqual([notice])

  await jest.advanceTimersByTimeAsync(349)
  expect(mutate).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(mutate).toHaveBeenCalledWith({ id: 7, attributes: lock })

  machine.sync(locked)
  expect(shown()).toBe('idle')
  expect(machine.getState().currentAttributes).toEqual(locked.attributes)
  expect(onCancelMessage).toHaveBeenCalledWith(onScheduleMessage.mock.calls[0][0])
  await jest.advanceTimersByTimeAsync(60_000)
  expect(onMessage).not.toHaveBeenCalled()
})

test('a lock that does not answer in time is given up with a warning, a refusal after that is told too', async () => {
  const { command, shown, mutate, onMessage } = mount({ timeout: 10_000 })
  mutate.mockImplementation(() => new Promise((_, refuse) => setTimeout(refuse, 20_000, new Error('504'))))
  command(lock)
  await jest.advanceTimersByTimeAsync(9_999)
  expect(shown()).toEqual(lock)
  await jest.advanceTimersByTimeAsync(1)
  expect(shown()).toBe('idle')
  await jest.advanceTimersByTimeAsync(20_000)
  expect(onMessage.mock.calls).toEqual([
    ['This is taking longer than expected.', 'warning'],
    ['Action failed. Please try again.', 'error'],
  ])
})

test('a refused command is taken back, and no warning follows', async () => {
  const { command, shown, mutate, onMessage } = mount({ failureMessage: 'No such luck.' })
  mutate.mockRejectedValue(new Error('422'))
  command(lock)
  await jest.advanceTimersByTimeAsync(350)
  expect(shown()).toBe('idle')
  await jest.advanceTimersByTimeAsync(60_000)
  expect(onMessage.mock.calls).toEqual([['No such luck.', 'error']])
})

test('a lock that did it all the same has not failed, whatever became of the reply', async () => {
  const { machine, command, mutate, onMessage } = mount()
  mutate.mockImplementation(() => new Promise((_, refuse) => setTimeout(refuse, 5_000, new Error('504'))))
  command(lock)
  await jest.advanceTimersByTimeAsync(2_000)
  machine.sync(locked)
  await jest.advanceTimersByTimeAsync(5_000)
  expect(onMessage).not.toHaveBeenCalled()
})

test('what the lock read before the command is no answer to it: a refusal is told', async () => {
  const { machine, command, shown, mutate, onMessage } = mount({}, locked)
  command(unlock)
  await jest.advanceTimersByTimeAsync(1_000)
  mutate.mockImplementation(() => new Promise((_, refuse) => setTimeout(refuse, 2_000, new Error('500'))))
  command(lock)
  await jest.advanceTimersByTimeAsync(1_000)
  machine.sync({ ...locked, battery_level: 81 })
  expect(shown()).toBe('idle')
  await jest.advanceTimersByTimeAsync(2_000)
  expect(onMessage.mock.calls).toEqual([['Action failed. Please try again.', 'error']])
})

test('a door that opens and then locks, as it was told, reads as locking until it has locked', async () => {
  const { machine, command, shown, onMessage } = mount({}, locked)
  command(unlock)
  await jest.advanceTimersByTimeAsync(1_000)
  command(lock)
  machine.sync(unlocked)
  expect(shown()).toEqual(lock)
  machine.sync(locked)
  expect(shown()).toBe('idle')
  await jest.advanceTimersByTimeAsync(60_000)
  expect(onMessage).not.toHaveBeenCalled()
})

test('a step is taken from the last one, also when the thermostat has only come to the first', async () => {
  const cooling = (state: string) => toDevice('thermostat', { mode: 'cool', cooling_setpoint: state })
  const { machine, shown } = mount({}, cooling('70'))
  const payload = { attributeName: 'cooling_setpoint', type: 'increment' }
  for (let step = 0; step < 3; step++) {
    machine.dispatch({ type: 'updateDesiredAttributeValue', payload })
    await jest.advanceTimersByTimeAsync(500)
  }
  machine.sync(cooling('71'))
  machine.dispatch({ type: 'updateDesiredAttributeValue', payload })
  expect(shown()).toEqual([{ name: 'cooling_setpoint', state: '74' }])
})

test('a thermostat that only heats answers a step without the other setpoint', async () => {
  const heating = (state: string) =>
    toDevice('thermostat', { mode: 'heat', heating_setpoint: state, cooling_setpoint: '74' })
  const { machine, shown } = mount({}, heating('71'))
  const payload = { attributeName: 'heating_setpoint', type: 'increment' }
  for (let step = 0; step < 2; step++) {
    machine.dispatch({ type: 'updateDesiredAttributeValue', payload })
    await jest.advanceTimersByTimeAsync(500)
  }
  machine.sync(heating('72'))
  machine.dispatch({ type: 'updateDesiredAttributeValue', payload })
  expect(shown()).toContainEqual({ name: 'heating_setpoint', state: '74' })
})

test('a dimmer that stops just short of each level that it is told has answered each time', () => {
  const dimmer = (level: number) => toDevice('switch_multilevel', { level: String(level) })
  const { machine, command, shown } = mount({}, dimmer(10))
  for (const level of [50, 51]) {
    command([{ name: 'level', state: String(level) }])
    machine.sync(dimmer(level - 1))
    expect(shown()).toBe('idle')
  }
})

test('a mode that waits for a further tap is sent with it, also when the room has got warmer meanwhile', async () => {
  const warmer = (current_temp: string) => toDevice('thermostat', { mode: 'cool', fan_mode: 'auto', current_temp })
  const { machine, command, mutate } = mount({}, warmer('70'))
  const heat = { name: 'mode', state: 'heat' }
  const fan = { name: 'fan_mode', state: 'on' }
  command([heat])
  machine.sync(warmer('71'))
  command([fan])
  await jest.advanceTimersByTimeAsync(350)
  expect(mutate.mock.calls).toEqual([[{ id: 7, attributes: [heat, fan] }]])
})

test('a message goes once the device has come round, or is told something new', async () => {
  const { machine, command, onMessage } = mount()
  const withdraw = jest.fn()
  onMessage.mockReturnValue(withdraw)
  command(lock)
  await jest.advanceTimersByTimeAsync(15_000)
  machine.sync({ ...unlocked, battery_level: 50 })
  expect(withdraw).not.toHaveBeenCalled()
  machine.sync(locked)
  expect(withdraw).toHaveBeenCalledTimes(1)

  command(unlock)
  await jest.advanceTimersByTimeAsync(15_000)
  withdraw.mockClear()
  command(unlock)
  expect(withdraw).toHaveBeenCalledTimes(1)
})

test('an app that is left sends at once, and waits for the answer once it is back', async () => {
  const listeners = new Set<(status: AppStateStatus) => void>()
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_change, listener) => {
    listeners.add(listener)
    return { remove: () => listeners.delete(listener) }
  })
  const goTo = (status: AppStateStatus) => listeners.forEach((listener) => listener(status))
  const { command, shown, mutate, onMessage, unmount } = mount()
  command(lock)
  goTo('background')
  expect(mutate).toHaveBeenCalledTimes(1)
  await jest.advanceTimersByTimeAsync(3_600_000)
  goTo('active')
  await jest.advanceTimersByTimeAsync(14_999)
  expect(shown()).toEqual(lock)
  expect(onMessage).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(onMessage).toHaveBeenCalledWith('This is taking longer than expected.', 'warning')
  expect(mutate).toHaveBeenCalledTimes(1)
  unmount()
  expect(listeners.size).toBe(0)
})

test('a command that the host had no need to send ends without a word', async () => {
  const { command, shown, mutate, onMessage } = mount()
  mutate.mockResolvedValue(null)
  command(unlock)
  await jest.advanceTimersByTimeAsync(350)
  expect(shown()).toBe('idle')
  await jest.advanceTimersByTimeAsync(60_000)
  expect(onMessage).not.toHaveBeenCalled()
})

test('with nothing to change, nothing is sent or shown', async () => {
  const { command, shown, mutate, onMutate, onScheduleMessage } = mount()
  command([])
  expect(shown()).toBe('idle')
  await jest.advanceTimersByTimeAsync(60_000)
  for (const call of [mutate, onMutate, onScheduleMessage]) expect(call).not.toHaveBeenCalled()
})

test('quick taps send the last wish only, and an earlier refusal leaves it alone', async () => {
  const { machine, command, shown, mutate, onMessage, onScheduleMessage, onCancelMessage } = mount()
  mutate.mockImplementationOnce(() => new Promise((_, refuse) => setTimeout(refuse, 1_000, new Error('500'))))
  command(unlock)
  await jest.advanceTimersByTimeAsync(1_000)
  command(unlock)
  command(lock)
  await jest.advanceTimersByTimeAsync(1_000)
  expect(mutate.mock.calls).toEqual([[{ id: 7, attributes: unlock }], [{ id: 7, attributes: lock }]])
  expect(shown()).toEqual(lock)
  expect(onMessage).not.toHaveBeenCalled()

  machine.sync(locked)
  expect(onCancelMessage.mock.calls).toEqual([[onScheduleMessage.mock.calls[2][0]]])
})

test('an observer that fails keeps no command from being sent, or from being given up', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation()
  const { command, shown, mutate, onMutate } = mount()
  onMutate.mockImplementation(() => {
    throw new Error('no analytics')
  })
  command(lock)
  await jest.advanceTimersByTimeAsync(350)
  expect(mutate).toHaveBeenCalledTimes(1)
  await jest.advanceTimersByTimeAsync(15_000)
  expect(shown()).toBe('idle')
  expect(error).toHaveBeenCalled()
  error.mockRestore()
})

test('a card that goes away sends the command it still holds, and a refusal is told', async () => {
  const { command, unmount, mutate, onMessage } = mount()
  mutate.mockRejectedValue(new Error('500'))
  command(lock)
  unmount()
  expect(mutate).toHaveBeenCalledWith({ id: 7, attributes: lock })
  await jest.advanceTimersByTimeAsync(60_000)
  expect(mutate).toHaveBeenCalledTimes(1)
  expect(onMessage.mock.calls).toEqual([['Action failed. Please try again.', 'error']])
})

test.each([
  ['a lock that stays silent is told of', unlocked, [['This is taking longer than expected.', 'warning']]],
  ['one that has locked is not', locked, []],
  ['nor is one of a home that the app has left', undefined, []],
])('once its card has gone, %s', async (_what, latest, messages) => {
  const { command, unmount, onMessage, getDevice } = mount()
  getDevice.mockReturnValue(latest)
  command(lock)
  unmount()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(onMessage.mock.calls).toEqual(messages)
})

test.each([
  ['late', () => new Promise(() => {})],
  ['refused', () => Promise.reject(new Error('Network Error'))],
])('a lock that has locked is not called %s while its card is not drawn', async (_what, reply) => {
  const { command, shown, mutate, getDevice, onMessage } = mount({ timeout: 10_000 })
  mutate.mockImplementation(reply)
  command(lock)
  getDevice.mockReturnValue(locked)
  await jest.advanceTimersByTimeAsync(10_000)
  expect(shown()).toBe('idle')
  expect(onMessage).not.toHaveBeenCalled()
})

test('a record that only says what the platform has yet to do leaves the command waiting', () => {
  const { machine, command, shown } = mount()
  command(lock)
  const pending = { pending_state: 'true', pending_state_requested_at: '2025-03-04T21:05:00.000Z' }
  machine.sync({ ...unlocked, attributes: unlocked.attributes?.map((attribute) => ({ ...attribute, ...pending })) })
  expect(shown()).toEqual(lock)
})

test('a card that leaves out the name waits for the answer to a second try, too', async () => {
  const nameless = { ...unlocked, name: '' }
  const { machine, command, shown, getDevice } = mount({ timeout: 10_000 }, nameless)
  getDevice.mockReturnValue(unlocked)
  command(lock)
  await jest.advanceTimersByTimeAsync(10_000)
  command(lock)
  machine.sync({ ...nameless })
  expect(shown()).toEqual(lock)
})

test.each([
  [0, 350],
  [1_000, 1_000],
])('a wait of %s is %i ms', async (debounceMutation, wait) => {
  const { command, mutate } = mount({ debounceMutation, timeout: 0 })
  command(lock)
  await jest.advanceTimersByTimeAsync(wait - 1)
  expect(mutate).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(mutate).toHaveBeenCalledTimes(1)
})

test('an attribute that was never read is not stepped', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  const { machine, shown } = mount({}, toDevice('switch_multilevel', { level: null }))
  machine.dispatch({ type: 'updateDesiredAttributeValue', payload: { attributeName: 'level', value: '100' } })
  expect(shown()).toBe('idle')
  expect(warn).toHaveBeenCalled()
  warn.mockRestore()
})

test('away mode is asked for at once, schedules nothing, and a refusal ends the wait', async () => {
  const pause = jest.fn().mockRejectedValue(new Error('refused'))
  const device = toDevice('thermostat', { mode: 'heat' })
  const { machine, onScheduleMessage, mutate } = mount({}, device)
  machine.connect({ device, mutate, pause, onScheduleMessage })
  machine.dispatch({ type: 'setPaused', payload: true })
  machine.dispatch({ type: 'setPaused', payload: true })
  expect(pause.mock.calls).toEqual([[{ enabled: true, deviceTypes: ['thermostat'] }]])
  expect(machine.getState()).toMatchObject({ isLoading: true, desiredPaused: true })
  expect(onScheduleMessage).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(0)
  expect(machine.getState()).toMatchObject({ isLoading: false, desiredPaused: undefined })
})

test.each([
  ['a later step takes its place', { name: 'cooling_setpoint', state: '76' }, []],
  ['another choice leaves it', { name: 'fan', state: 'on' }, [{ name: 'cooling_setpoint', state: '75' }]],
])('a step that away mode has held back goes out when away mode is refused: %s', async (_what, later, sent) => {
  const device = toDevice('thermostat', { mode: 'cool', cooling_setpoint: '74', fan: 'auto' })
  const { machine, mutate, command } = mount({}, device)
  const pause = () => new Promise((_, refuse) => setTimeout(refuse, 2000, new Error('refused')))
  machine.connect({ device, mutate, pause })
  command([{ name: 'cooling_setpoint', state: '75' }])
  machine.dispatch({ type: 'setPaused', payload: true })
  machine.sync({ ...device, battery_level: 50 })
  command([later])
  await jest.advanceTimersByTimeAsync(3000)
  expect(mutate.mock.calls).toEqual([later, ...sent].map((wish) => [{ id: 7, attributes: [wish] }]))
})

test.each([
  ['a refusal of the first is told', () => Promise.reject(new Error('refused')), { isLoading: false, messages: 1 }],
  ['when the first had nothing to send, the second still runs', () => null, { isLoading: true, messages: 0 }],
])('of two commands for different attributes %s', async (_what, answer, { isLoading, messages }) => {
  const device = toDevice('thermostat', { mode: 'cool', cooling_setpoint: '74', fan: 'auto' })
  const { machine, mutate, command, onMessage } = mount({}, device)
  const late = async () => {
    await new Promise((resolve) => setTimeout(resolve, 1000))
    return answer()
  }
  mutate.mockImplementationOnce(late).mockImplementation(() => new Promise(() => {}))
  command([{ name: 'cooling_setpoint', state: '75' }])
  await jest.advanceTimersByTimeAsync(400)
  // The card forgets what it waited for.
  machine.sync({ ...device, battery_level: 50 })
  command([{ name: 'fan', state: 'on' }])
  await jest.advanceTimersByTimeAsync(1500)
  expect(onMessage).toHaveBeenCalledTimes(messages)
  expect(machine.getState().isLoading).toBe(isLoading)
})

test('the word about a slow away mode goes when the device has it', async () => {
  const thermostat = toDevice('thermostat', { mode: 'cool' })
  const { machine, onMessage } = mount({ timeout: 15_000 }, thermostat)
  const withdraw = jest.fn()
  onMessage.mockReturnValue(withdraw)
  machine.dispatch({ type: 'setPaused', payload: true })
  await jest.advanceTimersByTimeAsync(15_000)
  expect(onMessage).toHaveBeenCalledTimes(1)
  machine.sync({ ...thermostat, attributes: toDevice('thermostat', { mode: 'heat' }).attributes })
  expect(withdraw).not.toHaveBeenCalled()
  machine.sync({ ...thermostat, paused: true })
  expect(withdraw).toHaveBeenCalledTimes(1)
})
