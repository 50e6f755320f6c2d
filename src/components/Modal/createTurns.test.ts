import { createTurns } from './createTurns'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

type Step =
  [at: number, does: 'ask' | 'ask inside' | 'close', modal: string] | [at: number, does: 'shown' | 'screen closes']

test.each<[why: string, Step[], shown: Record<string, number>]>([
  ['a modal shows at once', [[0, 'ask', 'Menu']], { Menu: 0 }],
  [
    'the next waits until the open one has closed, and the one after for that',
    [
      [0, 'ask', 'Menu'],
      [10, 'shown'],
      [20, 'ask', 'Terms'],
      [20, 'ask', 'Leak'],
      [2000, 'close', 'Menu'],
      [2400, 'shown'],
      [5000, 'close', 'Terms'],
    ],
    { Menu: 0, Terms: 2350, Leak: 5350 },
  ],
  [
    'a modal in the open one waits only for what is closing',
    [
      [0, 'ask', 'Menu'],
      [10, 'shown'],
      [20, 'ask inside', 'Help'],
      [100, 'close', 'Help'],
      [200, 'ask inside', 'Price'],
    ],
    { Menu: 0, Help: 20, Price: 450 },
  ],
  [
    'nobody waits for a modal that the phone has refused',
    [
      [0, 'ask', 'Menu'],
      [20, 'ask', 'Terms'],
    ],
    { Menu: 0, Terms: 1000 },
  ],
  [
    'a closing screen holds up who waits already, too',
    [
      [0, 'ask', 'Menu'],
      [10, 'shown'],
      [20, 'ask', 'Terms'],
      [100, 'close', 'Menu'],
      [200, 'screen closes'],
    ],
    { Menu: 0, Terms: 1000 },
  ],
  [
    'a modal that is no longer wanted before its turn lets the others go on',
    [
      [0, 'ask', 'Menu'],
      [10, 'shown'],
      [20, 'ask', 'Terms'],
      [20, 'ask', 'Leak'],
      [30, 'close', 'Terms'],
      [1000, 'close', 'Menu'],
    ],
    { Menu: 0, Leak: 1350 },
  ],
])('%s', (_why, steps, expected) => {
  const start = performance.now()
  const now = () => Math.round(performance.now() - start)
  const shown: Record<string, number> = {}
  const turns = createTurns()
  const modals = new Map<string, Parameters<typeof turns.ask>[0]>()
  for (const [at, does, name = ''] of steps) {
    jest.advanceTimersByTime(at - now())
    const modal = modals.get(name) ?? { isInside: does === 'ask inside', show: () => void (shown[name] = now()) }
    modals.set(name, modal)
    if (does === 'shown') turns.shown()
    else if (does === 'screen closes') turns.closing(800)
    else if (does === 'close') turns.closed(modal, 350)
    else turns.ask(modal)
  }
  jest.advanceTimersByTime(10_000)
  expect(shown).toEqual(expected)
})
