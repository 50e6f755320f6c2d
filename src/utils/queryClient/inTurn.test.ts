import { bringForward, chooseNext, inTurn } from './inTurn'

const groups = (text: string) => text.split(' ').filter(Boolean)

test.each([
  // Waiting, the latest first; running; failures; begins next.
  ['what was asked for last is what the resident looks at', 'rooms scenes', '', 0, 'rooms'],
  ['whether the door is locked comes before all else', 'rooms urgent', '', 0, 'urgent'],
  ['a line is kept for that', 'rooms urgent', 'hub scenes unit', 0, 'urgent'],
  ['also when everything else hangs', 'rooms', 'hub scenes unit', 0, undefined],
  ['and the last lines are left to commands', 'urgent', 'urgent hub scenes unit', 0, undefined],
  ['a kind of record that hangs holds up itself alone', 'news rooms', 'news news', 0, 'rooms'],
  ['what has failed waits until there is nothing else', 'failed rooms', '', 0, 'rooms'],
  ['hangs together, whatever it is', 'failed rooms', 'failed failed', 0, 'rooms'],
  ['and leaves tries to the rest', 'failed rooms', '', 3, 'rooms'],
  ['also when it has nothing to wait for', 'failed', '', 3, undefined],
  ['the door does not wait for the failures of others', 'rooms urgent failed', '', 5, 'urgent'],
  ['in an outage everything waits', 'urgentAgain rooms failed', '', 5, undefined],
  ['and the door is tried again first, whatever hangs', 'rooms urgentAgain', 'hub scenes unit', 4, 'urgentAgain'],
])('%s', (_why, waiting, running, failures, next) => {
  const reads = groups(waiting).map((group) => ({ group }))
  expect(chooseNext(reads, groups(running), failures)?.group).toBe(next)
})

test('what has failed is tried again in turn', () => {
  const [latest, first] = [{ group: 'failed' }, { group: 'failed' }]
  expect(chooseNext([latest, first], [], 0)).toBe(first)
})

test('what the resident looks at again goes first, also among what has failed', async () => {
  const order: string[] = []
  let answer = () => {}
  const platform = new Promise<void>((resolve) => (answer = resolve))
  const records = { hub: {}, scenes: {}, unit: {}, rooms: {}, news: {} }
  const ask = (name: keyof typeof records, group: string = name) =>
    inTurn(records[name], group, () => {
      order.push(name)
      return platform
    })
  const reads = [ask('hub'), ask('scenes'), ask('unit'), ask('rooms', 'failed'), ask('news', 'failed')]
  await Promise.resolve()
  bringForward([records.rooms])
  answer()
  await Promise.all(reads)
  expect(order.slice(3)).toEqual(['rooms', 'news'])
})
