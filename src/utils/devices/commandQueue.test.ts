/*
 * Plays commands on a fake clock and checks which ones leave, when, and in what state a door ends
 * up. `start` logs commands and answers after given delays, with readings that a test sets by
 * hand. `startAtDoor` also lets commands move a lock, so that a late one can undo a newer one.
 * Tests give wishes with `send`, move time with `pass` and then look at `sent` or at the lock.
 */
import type { DeviceAttribute, DeviceAttributeUpdate } from '@habitra/device-kit'
import { createCommandQueue } from './commandQueue'

// With the clock at 0, `Date.now() / 1000` in the logs is the number of seconds since the test
// began.
beforeEach(() => void jest.useFakeTimers({ now: 0 }))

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
      // `push` returns the new length, so one less is the index of this command and picks its
      // delay. Commands beyond the list are answered without delay.
      const delay = delays[sent.push([Date.now() / 1000, ...attributes]) - 1] ?? 0
      await new Promise((resolve) => setTimeout(resolve, Math.abs(delay) * 1000))
      if (delay < 0) throw new Error('lost')
      return getDevice()
    },
    getDevice,
    isLeft: () => false,
  })
  return { ...queue, sent, readings }
}
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000)

// Each row holds the delays and the expected log. In the last one "Unlock" is still open after
// five seconds, so "Lock" leaves at 5. The failure at 7 doesn't tell how the door was met, so
// nothing is repeated.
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
    'once when nobody knows what became of the first: the door may have been opened by hand since',
    [-7, 1],
    [
      [0, unlock],
      [5, lock],
    ],
  ],
])('the last wish leaves %s', async (_when, delays, expected) => {
  const { send, sent } = start(...delays)
  // The first command may fail, and a rejection that nobody handles could fail the test.
  void send([unlock]).catch(() => undefined)
  await pass(1)
  void send([lock])
  await pass(120)
  expect(sent).toEqual(expected)
})

/** Seconds until a command reaches the platform, and until the phone hears of it; without the second it never does. */
type Trip = [there: number, back?: number]

/** A lock that turns a second and a half after a command for it has come. */
function startAtDoor(isLocked: boolean, trips: Trip[]) {
  const sent: [seconds: number, state: DeviceAttributeUpdate][] = []
  let reading = {} as DeviceAttribute
  const turn = ({ name, state }: DeviceAttributeUpdate) => {
    const last_read_state_changed_at = new Date().toISOString()
    // The new reading has no `pending_state`: the turn completes what was pending.
    reading = { name, last_read_state: state, last_read_state_changed_at } as DeviceAttribute
  }
  const command = (update: DeviceAttributeUpdate) => {
    // Until the lock turns, the reading shows the old state along with the pending one. A command
    // that arrives in between can thus tell that the door is about to change.
    reading = { ...reading, pending_state: update.state }
    setTimeout(() => turn(update), 1500)
  }
  turn(isLocked ? lock : unlock)
  const getDevice = () => ({ attributes: [reading] })
  const request = async ([update = lock]: DeviceAttributeUpdate[], { signal }: { signal: AbortSignal }) => {
    // Seconds are rounded down, and the command is logged as it leaves, even if it never arrives.
    const [there, back] = trips[sent.push([Math.floor(Date.now() / 1000), update]) - 1] ?? [0, 0]
    await new Promise((resolve) => setTimeout(resolve, there * 1000))
    // A command that was cancelled on its way ends here, before it touches the lock.
    signal.throwIfAborted()
    // Taken before the command acts, because the queue judges by the device as the command found
    // it.
    const met = getDevice()
    command(update)
    await new Promise((resolve) => setTimeout(resolve, (back ?? 0) * 1000))
    // The command has already reached the lock by now; just the answer is lost.
    if (back === undefined) throw new Error('lost')
    return met
  }
  let isLeft = false
  const queue = createCommandQueue({ request, getDevice, isLeft: () => isLeft })
  const leave = () => {
    isLeft = true
    queue.sendNow()
  }
  return { ...queue, leave, sent, turn, command, isLocked: () => reading.last_read_state }
}

describe('at the door, a command that comes late', () => {
  type Others = [seconds: number, by: 'turn' | 'command', state: DeviceAttributeUpdate]
  // Each row holds the two wishes, the trips of the commands, what others do at the door, the
  // final state and the number of commands. In the third, "Lock" leaves at 5 and "Unlock" arrives
  // at 10, finds the door locked and would open it, so "Lock" goes out a third time.
  test.each<[string, [DeviceAttributeUpdate, DeviceAttributeUpdate], Trip[], Others[], string, number]>([
    ['never opens what somebody else has locked', [lock, unlock], [[10, 0]], [[8, 'turn', lock]], 'true', 2],
    ['leaves a door shut that was to open', [lock, unlock], [[10, 0]], [], 'true', 2],
    ['has the door locked again that it opens', [unlock, lock], [[10, 0]], [], 'true', 3],
    ['does so also much later', [unlock, lock], [[55, 0]], [], 'true', 3],
    ['does so when the door was about to be locked', [unlock, lock], [[5.5, 0]], [], 'true', 3],
    [
      'does so behind another one that is under way',
      [unlock, lock],
      [
        [7, 0],
        [0, 4],
      ],
      [],
      'true',
      3,
    ],
    ['shuts nobody out who opened the door meanwhile', [unlock, lock], [[10, 0]], [[8, 'turn', unlock]], 'false', 2],
    ['nor if only its answer is late', [unlock, lock], [[0, 10]], [[8, 'turn', unlock]], 'false', 2],
    ['nor if it gets no answer', [unlock, lock], [[10]], [[10, 'turn', unlock]], 'false', 2],
    ['nor who is just opening it', [unlock, lock], [[10, 0]], [[9, 'command', unlock]], 'false', 2],
  ])('%s', async (_what, [first, second], trips, others, isLocked, commands) => {
    // The door starts in the state of the second wish, so that the first command has something to
    // change.
    const door = startAtDoor(second === lock, trips)
    others.forEach(([seconds, by, state]) => setTimeout(() => door[by](state), seconds * 1000))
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
  // No time needs to pass: the hanging command gave up its place after five seconds, so `send`
  // calls `request` at once.
  expect(sent).toHaveLength(2)
})

test('an "Unlock" that is still on the phone when "Lock" is tapped stays there', async () => {
  const sent: DeviceAttributeUpdate[] = []
  const { send } = createCommandQueue({
    request: async (attributes, { isWanted }) => {
      await new Promise((resolve) => setTimeout(resolve, 3000))
      // "Lock" was tapped at 1, so at 3 the "Unlock" is no longer wanted. Its failure lets "Lock"
      // go, which arrives at 6.
      if (!isWanted()) throw new Error('taken back')
      sent.push(...attributes)
      return {}
    },
    getDevice: () => undefined,
    isLeft: () => false,
  })
  void send([unlock]).catch(() => undefined)
  await pass(1)
  void send([lock])
  await pass(10)
  expect(sent).toEqual([lock])
})

test('commands that wait leave as one, the mode first, and get one answer', async () => {
  const { send, sent } = start(2)
  void send([update('fan_mode', 'on')])
  const answers = [
    send([update('heating_setpoint', '70'), update('mode', 'heat')]),
    send([update('heating_setpoint', '71')]),
  ]
  await pass(3)
  // Both commands wait for the answer at 2. The later 71 replaces 70, and the mode moves ahead of
  // the setpoint.
  expect(sent[1]).toEqual([2, update('mode', 'heat'), update('heating_setpoint', '71')])
  const [first, second] = await Promise.all(answers)
  // The same object, not merely an equal one, shows that a single request answered both.
  expect(first).toBe(second)
})

describe('an "Unlock" that hangs while the app is left opens no door after', () => {
  type Door = ReturnType<typeof startAtDoor>
  // A scene sends nothing through the queue: it waits for its turn and then notes what it sets,
  // hence one command in its rows rather than two.
  const scene = ({ whenIdle, note }: Door) => whenIdle().then(() => note([lock]))
  test.each<[string, (door: Door) => unknown, number]>([
    ['a "Lock" that waits for it', (door) => [door.send([lock]), door.leave()], 2],
    ['a "Lock" that comes only then', (door) => [door.leave(), door.send([lock])], 2],
    ['a scene that waits for it', (door) => [scene(door), door.leave()], 1],
    ['a scene that comes only then', (door) => [door.leave(), scene(door)], 1],
  ])('%s: that goes at once', async (_what, follow, commands) => {
    const door = startAtDoor(true, [[4, 0]])
    void door.send([unlock]).catch(() => undefined)
    follow(door)
    const onIdle = jest.fn()
    void door.whenIdle().then(onIdle)
    // Lets promises settle without moving the clock, which proves that nothing waits for the
    // "Unlock" due at 4.
    await pass(0)
    expect(onIdle).toHaveBeenCalled()
    expect(door.sent).toHaveLength(commands)
    await pass(10)
    expect([door.isLocked(), door.sent.length]).toEqual(['true', commands])
  })

  // Leaving cancels just what a later wish contradicts. This "Unlock" arrives at 4 and the lock
  // turns at 5.5.
  test('but opens it where nothing follows', async () => {
    const door = startAtDoor(true, [[4, 0]])
    void door.send([unlock])
    door.leave()
    await pass(10)
    expect(door.isLocked()).toBe('false')
  })
})

describe('what a device has still to answer', () => {
  const reads = (state: string, time: number) => ({ last_read_state: state, last_read_state_changed_at: String(time) })
  const heat = (degrees: number) => update('heating_setpoint', String(degrees))

  test('is its last wish, until it has answered that very one', async () => {
    const { send, getUnanswered, readings } = start()
    readings.heating_setpoint = reads('70', 0)
    void send([heat(71)])
    void send([heat(70)])
    // The reading of 70 is older than the wish for 70, so it is no answer to it. Nor is the 71
    // that follows, which answers the earlier command.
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
    // The command fails after half a second. The first row changes the reading before that; the
    // other two let the failure happen.
    const setUp = start(-0.5)
    setUp.readings.heating_setpoint = reads('70', 0)
    void setUp.send([heat(71)]).catch(() => undefined)
    await happen(setUp)
    expect(setUp.getUnanswered()).toEqual(expected)
  })
})

test('a scene begins after the command before it, and a command that comes late gives way to it', async () => {
  const { send, whenIdle, note, turn, sent } = startAtDoor(true, [[30, 0]])
  void send([unlock])
  const onIdle = jest.fn()
  void whenIdle().then(onIdle)
  await pass(4)
  expect(onIdle).not.toHaveBeenCalled()
  // This completes the five seconds for which a hanging command holds back what follows.
  await pass(1)
  expect(onIdle).toHaveBeenCalled()
  await pass(20)
  note([lock])
  await pass(2)
  // The scene locks the door at 27, after its wish was noted at 25. The "Unlock" that arrives at
  // 30 finds it locked and would undo that, so the queue sends "Lock" itself.
  turn(lock)
  await pass(8)
  expect(sent).toEqual([
    [0, unlock],
    [30, lock],
  ])
})
