import { AxiosError } from 'axios'
import { connectivity } from '../../bridges/connectivity/fake'
import { createSureSending, isUnclear, writeSurely } from '.'

const lost = new AxiosError('Network Error')
const lose = () => Promise.reject(lost)
const inTrouble = new AxiosError('In trouble', undefined, undefined, undefined, {
  status: 500,
} as AxiosError['response'])

beforeEach(() => jest.useFakeTimers())
afterEach(() => connectivity.changes.raise(true))

/** What has become of the write after so many seconds: "open" while nobody knows. */
async function follow(seconds: number, sending: Promise<unknown>) {
  let end: unknown = 'open'
  sending.then(
    (written) => (end = written),
    (error: unknown) => (end = isUnclear(error) ? 'unclear' : error),
  )
  await jest.advanceTimersByTimeAsync(seconds * 1000)
  return end
}

/** A record that can be read from some second on, and shows the change from another. */
function createRecord(readableAfter: number, doneAfter: number) {
  const start = Date.now()
  return async () => {
    const seconds = (Date.now() - start) / 1000
    if (seconds < readableAfter) throw lost
    return seconds >= doneAfter ? 'done' : undefined
  }
}

test.each([
  ['done, though the line is gone for a moment', lost, [2, 0], 4, 'done'],
  ['done, though the platform took its time', lost, [0, 5], 7, 'done'],
  ['not done for all that can be seen', lost, [0, Infinity], 12, lost],
  ['never seen again', lost, [Infinity, 0], 12, 'unclear'],
  ['refused for trouble, as one look confirms', inTrouble, [0, Infinity], 0, inTrouble],
  ['answered with trouble, and done all the same', inTrouble, [0, 0], 0, 'done'],
])('a write is %s', async (_what, error, [readableAfter = 0, doneAfter = 0], seconds, end) => {
  const read = createRecord(readableAfter, doneAfter)
  expect(await follow(seconds, writeSurely({ write: () => Promise.reject(error), read }))).toBe(end)
})

test('a read that hangs keeps nobody waiting for long', async () => {
  const read = () => new Promise<undefined>(() => undefined)
  expect(await follow(10, writeSurely({ write: lose, read }))).toBe('unclear')
})

test('a read that was lost with the line is sent again', async () => {
  const read = jest.fn<Promise<string>, []>(async () => 'done')
  read.mockReturnValueOnce(new Promise(() => undefined))
  expect(await follow(5, writeSurely({ write: lose, read }))).toBe('done')
})

test('without a network a write that was sent waits for it, a minute at most, and one that was not has failed', async () => {
  const loseNetwork = () => {
    connectivity.changes.raise(false)
    return lose()
  }
  const read = jest.fn(async () => 'done')
  const sent = writeSurely({ write: loseNetwork, read })
  expect(await follow(50, sent)).toBe('open')
  connectivity.changes.raise(true)
  expect(await follow(1, sent)).toBe('done')

  read.mockImplementation(lose)
  expect(await follow(75, writeSurely({ write: loseNetwork, read }))).toBe('unclear')
  expect(await follow(0, writeSurely({ write: lose, read }))).toBe(lost)
})

test('after a try that has stayed open the next one looks before it sends, and sends nothing unseen', async () => {
  const write = jest.fn(lose)
  const find = jest.fn<Promise<string | undefined>, []>(lose)
  const send = createSureSending<string>()
  const press = (sent: string) => follow(12, send({ sent, write, find }))
  expect([await press('grill'), await press('grill')]).toEqual(['unclear', 'unclear'])
  find.mockResolvedValue('booked')
  expect(await press('grill')).toBe('booked')
  expect(write).toHaveBeenCalledTimes(1)
  find.mockResolvedValue(undefined)
  write.mockResolvedValue('new' as never)
  expect([await press('grill'), await press('pool')]).toEqual(['new', 'new'])
})
