import type { DeviceAttribute, DeviceAttributeUpdate } from '@habitra/device-kit'
import { AxiosError, type AxiosResponse } from 'axios'
import { createCommandQueue } from './commandQueue'

/** What a command ends with when it isn't answered. */
let failure: Error

beforeEach(() => {
  jest.useFakeTimers({ now: 0 })
  failure = new Error('lost')
})
afterEach(() => jest.useRealTimers())

const update = (name: string, state: string) => ({ name, state })
const lock = update('locked', 'true')
const unlock = update('locked', 'false')

/** The platform answers a command after the next of `delays`, in seconds; a negative one ends without an answer. */
function start(...delays: number[]) {
  const sent: [seconds: number, ...attributes: DeviceAttributeUpdate[]][] = []
  const readings: Record<string, Partial<DeviceAttribute>> = {}
  const getDevice = () => ({
    attributes: Object.entries(readings).map(([name, reading]) => ({ name, ...reading }) as DeviceAttribute),
  })
  const queue = createCommandQueue({
    request: async (attributes) => {
      const delay = delays[sent.push([Date.now() / 1000, ...attributes]) - 1] ?? 0
      await new Promise((resolve) => setTimeout(resolve, Math.abs(delay) * 1000))
      if (delay < 0) throw failure
      return getDevice()
    },
    getDevice,
  })
  return { ...queue, sent, readings }
}
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000)

test.each<[string, number[], ReturnType<typeof start>['sent']]>([
  [
    'after the answer to the first',
    [4, 0],
    [
      [0, unlock],
      [4, lock],
    ],
  ],
  [
    'after its failure',
    [-2, 0],
    [
      [0, unlock],
      [2, lock],
    ],
  ],
  [
    'behind a second one that is under way',
    [7, 4, 1],
    [
      [0, unlock],
      [5, lock],
      [9, lock],
    ],
  ],
  [
    'again soon after, when nobody knows what became of the first',
    [-7, 1, 1],
    [
      [0, unlock],
      [5, lock],
      [7, lock],
    ],
  ],
  [
    'once when the first is given up: the door may have been opened by hand since',
    [-60, 1],
    [
      [0, unlock],
      [5, lock],
    ],
  ],
])('the last wish leaves %s', async (_when, delays, expected) => {
  const { send, sent } = start(...delays)
  void send([unlock]).catch(() => undefined)
  await pass(1)
  void send([lock])
  await pass(120)
  expect(sent).toEqual(expected)
})

test.each([
  ['a gateway that gave up waiting says nothing of the first: the last wish leaves again', 504, 3],
  ['a refused command has changed nothing', 422, 2],
])('%s', async (_why, status, commands) => {
  failure = new AxiosError('', '', undefined, undefined, { status } as AxiosResponse)
  const { send, sent } = start(-7, 1, 1)
  void send([unlock]).catch(() => undefined)
  await pass(1)
  void send([lock])
  await pass(60)
  expect(sent).toHaveLength(commands)
  expect(sent.at(-1)).toContainEqual(lock)
})

describe('at the door, a command that comes late', () => {
  /** Seconds until a command reaches the platform, and until the phone hears of it; without the second it never does. */
  type Trip = [there: number, back?: number]

  /** A lock that turns a second and a half after a command for it has come. */
  function startAtDoor(isLocked: boolean, trips: Trip[]) {
    const sent: [seconds: number, state: DeviceAttributeUpdate][] = []
    let reading = {} as DeviceAttribute
    const turn = ({ name, state }: DeviceAttributeUpdate) => {
      const last_read_state_changed_at = new Date().toISOString()
      reading = { name, last_read_state: state, last_read_state_changed_at } as DeviceAttribute
    }
    turn(isLocked ? lock : unlock)
    const getDevice = () => ({ attributes: [reading] })
    const request = async ([update = lock]: DeviceAttributeUpdate[]) => {
      const [there, back] = trips[sent.push([Date.now() / 1000, update]) - 1] ?? [0, 0]
      await new Promise((resolve) => setTimeout(resolve, there * 1000))
      const met = getDevice()
      setTimeout(() => turn(update), 1500)
      await new Promise((resolve) => setTimeout(resolve, (back ?? 0) * 1000))
      if (back === undefined) throw new Error('lost')
      return met
    }
    return { ...createCommandQueue({ request, getDevice }), sent, turn, isLocked: () => reading.last_read_state }
  }

  type Hand = [seconds: number, state: DeviceAttributeUpdate]
  test.each<[string, [DeviceAttributeUpdate, DeviceAttributeUpdate], Trip[], Hand[], string, number]>([
    ['never opens what somebody else has locked', [lock, unlock], [[10, 0]], [[8, lock]], 'true', 2],
    ['leaves a door shut that was to open', [lock, unlock], [[10, 0]], [], 'true', 2],
    ['has the door locked again that it opens', [unlock, lock], [[10, 0]], [], 'true', 3],
    ['does so also much later', [unlock, lock], [[55, 0]], [], 'true', 3],
    ['does so when its answer gets lost', [unlock, lock], [[12]], [], 'true', 3],
    ['shuts nobody out who opened the door meanwhile', [unlock, lock], [[10, 0]], [[8, unlock]], 'false', 2],
    ['nor if only its answer is late', [unlock, lock], [[0, 10]], [[8, unlock]], 'false', 2],
    ['nor if it gets no answer', [unlock, lock], [[10]], [[8, unlock]], 'false', 2],
  ])('%s', async (_what, [first, second], trips, hands, isLocked, commands) => {
    const door = startAtDoor(second === lock, trips)
    hands.forEach(([seconds, state]) => setTimeout(() => door.turn(state), seconds * 1000))
    void door.send([first]).catch(() => undefined)
    await pass(1)
    void door.send([second])
    await pass(120)
    expect(door.sent).toHaveLength(commands)
    expect(door.isLocked()).toBe(isLocked)
  })
})

test('a command that hangs holds back none that is given later', async () => {
  const { send, sent } = start(60)
  void send([unlock])
  await pass(20)
  void send([lock])
  expect(sent).toHaveLength(2)
})

test('commands that wait leave as one, the mode first, and get one answer', async () => {
  const { send, sent } = start(2)
  void send([update('fan_mode', 'on')])
  const answers = [
    send([update('heating_setpoint', '70'), update('mode', 'heat')]),
    send([update('heating_setpoint', '71')]),
  ]
  await pass(3)
  expect(sent[1]).toEqual([2, update('mode', 'heat'), update('heating_setpoint', '71')])
  const [first, second] = await Promise.all(answers)
  expect(first).toBe(second)
})

test('an app that is left sends what waits, and puts it right when the first is answered later', async () => {
  const { send, sendNow, whenIdle, sent } = start(4)
  void send([unlock])
  void send([lock])
  const playScene = jest.fn()
  void whenIdle().then(playScene)
  sendNow()
  sendNow()
  await pass(0)
  expect(playScene).toHaveBeenCalled()
  expect(sent).toEqual([
    [0, unlock],
    [0, lock],
  ])
  await pass(10)
  expect(sent.slice(2)).toEqual([[4, lock]])
})

describe('what a device has still to answer', () => {
  const reads = (state: string, time: number) => ({ last_read_state: state, last_read_state_changed_at: String(time) })
  const heat = (degrees: number) => update('heating_setpoint', String(degrees))

  test('is its last wish, until it has answered that very one', async () => {
    const { send, getUnanswered, readings } = start()
    readings.heating_setpoint = reads('70', 0)
    void send([heat(71)])
    void send([heat(70)])
    expect(getUnanswered()).toEqual([heat(70)])
    readings.heating_setpoint = reads('71', 1)
    expect(getUnanswered()).toEqual([heat(70)])
    readings.heating_setpoint = reads('70', 2)
    expect(getUnanswered()).toEqual([])
  })

  test.each<[string, (setUp: ReturnType<typeof start>) => unknown, DeviceAttributeUpdate[]]>([
    ['ends when it keeps to its own', ({ readings }) => (readings.heating_setpoint = reads('70', 1)), []],
    ['ends when it is silent', () => pass(16), []],
    ['is open once a command has failed', () => pass(1), [update('heating_setpoint', '')]],
  ])('%s', async (_why, happen, expected) => {
    const setUp = start(-0.5)
    setUp.readings.heating_setpoint = reads('70', 0)
    void setUp.send([heat(71)]).catch(() => undefined)
    await happen(setUp)
    expect(setUp.getUnanswered()).toEqual(expected)
  })
})

test('a scene begins after the command before it, and a command that comes late gives way to it', async () => {
  const { send, whenIdle, note, sent } = start(30, 1)
  void send([unlock])
  const onIdle = jest.fn()
  void whenIdle().then(onIdle)
  await pass(4)
  expect(onIdle).not.toHaveBeenCalled()
  await pass(1)
  expect(onIdle).toHaveBeenCalled()
  await pass(20)
  note([lock])
  await pass(10)
  expect(sent).toEqual([
    [0, unlock],
    [30, lock],
  ])
})
