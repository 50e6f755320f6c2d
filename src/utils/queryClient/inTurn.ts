import { countFailures } from '../http'

/**
 * What is read: "urgent" is what the resident has to know before all else, "urgentAgain" the same once it has failed more
 * than once, "failed" whatever else failed the last time. Other reads go by the kind of their record: those of one kind
 * mostly hang together.
 */
export type Group = 'urgent' | 'urgentAgain' | 'failed' | (string & {})

const isUrgent = (group: Group) => group === 'urgent' || group === 'urgentAgain'

interface Read {
  group: Group
}

/** Phones and browsers send five or six requests at a time. The rest is for commands, which never wait. */
const AT_ONCE = 4
/** One place stays free for what is urgent. */
const OTHERS_AT_ONCE = 3
const GROUP_AT_ONCE = 2

/**
 * How many reads may fail before the next one has to wait. What has failed leaves some of these tries to the rest. What is
 * urgent doesn't wait for the failures of others.
 */
const FAILURES = 5
const FAILURES_OF_REPEATED = 3

function mayBegin(group: Group, running: readonly Group[], failures: number) {
  if (running.length >= AT_ONCE) return false
  if (group === 'urgent') return true
  if (failures >= FAILURES) return false
  if (group === 'urgentAgain') return true
  if (group === 'failed' && failures >= FAILURES_OF_REPEATED) return false
  const others = running.filter((other) => !isUrgent(other))
  return others.length < OTHERS_AT_ONCE && others.filter((other) => other === group).length < GROUP_AT_ONCE
}

/**
 * Which read begins next, if any may. Those that were asked for last stand first in `waiting`: the resident looks at them.
 * What has failed comes after all else, beginning with what has waited longest.
 */
export function chooseNext<Each extends Read>(waiting: readonly Each[], running: readonly Group[], failures: number) {
  const ready = waiting.filter(({ group }) => mayBegin(group, running, failures))
  return ready.find(({ group }) => isUrgent(group)) ?? ready.find(({ group }) => group !== 'failed') ?? ready.at(-1)
}

interface WaitingRead extends Read {
  record: object
  begin: () => void
}

const asked: WaitingRead[] = []
let waiting: WaitingRead[] = []
const running: Group[] = []
let timer: ReturnType<typeof setTimeout> | undefined

/** Reads from the platform once it is this read's turn. `record` stands for what is read. */
export async function inTurn<Answer>(record: object, group: Group, read: () => Answer | Promise<Answer>) {
  await new Promise<void>((begin) => {
    asked.push({ record, group, begin })
    // A screen asks for all its records at once, and for the urgent ones maybe last.
    void Promise.resolve().then(beginNext)
  })
  try {
    return await read()
  } finally {
    running.splice(running.indexOf(group), 1)
    beginNext()
  }
}

/** For records that the resident looks at again: otherwise each screen that is opened meanwhile would go before them. */
export function bringForward(records: readonly object[]) {
  const wanted = waiting.filter(({ record }) => records.includes(record))
  const others = waiting.filter((read) => !wanted.includes(read))
  // What has failed begins with the last one.
  const failed = wanted.filter(({ group }) => group === 'failed')
  waiting = [...wanted.filter((read) => !failed.includes(read)), ...others, ...failed]
}

function beginNext() {
  waiting.unshift(...asked.splice(0))
  const next = chooseNext(waiting, running, countFailures())
  if (next) {
    waiting.splice(waiting.indexOf(next), 1)
    running.push(next.group)
    next.begin()
    return beginNext()
  }
  clearTimeout(timer)
  // Failures are forgotten after a while.
  if (waiting.length > 0) timer = setTimeout(beginNext, 1000)
}
