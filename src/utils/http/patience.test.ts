/*
 * Plays a series of reads, one after another, and compares the time limits that each was given.
 * The module remembers how earlier reads went, so the order of the steps matters, and each series
 * starts with a freshly loaded copy.
 */
import { AxiosError, CanceledError } from 'axios'
import { createNoAnswerError } from './limits'

/** What a read does, and what the platform does with others meanwhile. */
type Step = [
  seconds: number,
  end: 'answer' | 'silence' | 'failure' | 'given up',
  meanwhile?: 'another is answered' | 'the socket speaks',
]

const run = async (steps: readonly Step[]) => {
  jest.useFakeTimers()
  const { noteSignOfLife, readPatiently } = await import('./patience')
  const limits: number[] = []
  for (const [seconds, end, meanwhile] of steps) {
    const read = readPatiently('/v3/units', async (limit) => {
      limits.push(limit / 1000)
      // A step never outlasts its limit: 12 s under a limit of 10 s end after 10 s.
      await new Promise((resolve) => setTimeout(resolve, Math.min(seconds * 1000, limit)))
      if (end === 'failure') throw new AxiosError('500')
      if (end === 'silence') throw createNoAnswerError()
      if (end === 'given up') throw new CanceledError()
    }).catch(() => undefined)
    // This happens while the first read still hangs, as the clock hasn't moved yet.
    if (meanwhile === 'another is answered') await readPatiently('/v2/hubs', async () => 'read')
    if (meanwhile === 'the socket speaks') noteSignOfLife()
    // Longer than the highest limit expected below, 40 s, so the read has ended by then.
    await jest.advanceTimersByTimeAsync(60_000)
    await read
  }
  return limits
}

beforeEach(() => jest.resetModules())

// Silence at first doubles the limit, up to 40 s. An answer after 15 s is followed by a limit of
// 30 s, one after 1 s by 10 s again.
test.each<[string, Step[], number[]]>([
  ['a first start on a slow line gets through in the end', Array(4).fill([60, 'silence']), [10, 20, 40, 40]],
  [
    'once answered, a dead line costs ten seconds each time',
    [
      [1, 'answer'],
      [60, 'silence'],
      [60, 'silence'],
    ],
    [10, 10, 10],
  ],
  [
    'a read that hangs alone is slow, and gets more time',
    [
      [1, 'answer'],
      [60, 'silence', 'another is answered'],
      [15, 'answer'],
      [1, 'answer'],
      [1, 'answer'],
    ],
    [10, 10, 20, 30, 10],
  ],
  [
    'and so does each of them when all are slow, but the socket is alive',
    [
      [1, 'answer'],
      [60, 'silence', 'the socket speaks'],
      [12, 'answer'],
    ],
    [10, 10, 20],
  ],
  [
    'a read that is given up early says nothing of a slow line',
    [
      [12, 'answer'],
      [3, 'given up'],
      [12, 'answer'],
    ],
    [10, 20, 20],
  ],
  [
    'a failure at once asks for no patience',
    [
      [0, 'failure'],
      [0, 'failure'],
    ],
    [10, 10],
  ],
])('%s', async (_why, steps, limits) => expect(await run(steps)).toEqual(limits))
