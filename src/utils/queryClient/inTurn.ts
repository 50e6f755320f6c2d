import { isPlatformDown } from '../http/outage'

/** Phones and browsers have five or six requests under way at a time: the others are for commands, which never wait. */
const AT_ONCE = 4

/** During an outage this many reads may begin at once, and then one in so many milliseconds. */
const RESERVE = 3
const PAUSE = 5000

const waiting: (Turn & { begin: () => void })[] = []
let running = 0
let reserve = RESERVE
let filledAt = 0
let timer: ReturnType<typeof setTimeout> | undefined

interface Turn {
  hasFailed: boolean
  /** The resident is waiting for this more than for anything else. */
  isUrgent: boolean
  /** Whether the resident still looks at the screen that reads this: another one may have opened above it. */
  isInView: () => boolean
}

/** Reads from the platform once its turn has come. In an outage what has just failed lets the others go first. */
export async function inTurn<Answer>(read: () => Answer | Promise<Answer>, turn: Turn) {
  await new Promise<void>((begin) => {
    if (turn.hasFailed || (turn.isUrgent && !isPlatformDown())) waiting.unshift({ ...turn, begin })
    else waiting.push({ ...turn, begin })
    // Whoever comes back to the app has everything read at once: the urgent is among the first even if asked for last.
    void Promise.resolve().then(beginNext)
  })
  try {
    return await read()
  } finally {
    running -= 1
    beginNext()
  }
}

function beginNext() {
  clearTimeout(timer)
  while (waiting.length > 0 && running < AT_ONCE) {
    const isDown = isPlatformDown()
    if (isDown && !takeReserve()) {
      timer = setTimeout(beginNext, (1 - reserve) * PAUSE)
      return
    }
    // What was asked for last is what the resident looks at.
    const next = isDown ? waiting.pop() : takeFirstInView()
    running += 1
    next?.begin()
  }
}

function takeFirstInView() {
  const index = waiting.findIndex(({ isUrgent, isInView }) => isUrgent || isInView())
  return waiting.splice(Math.max(index, 0), 1)[0]
}

function takeReserve() {
  const now = Date.now()
  // Less than nothing has passed when the clock was put back.
  reserve = Math.min(RESERVE, reserve + Math.max(0, now - filledAt) / PAUSE)
  filledAt = now
  if (reserve < 1) return false
  reserve -= 1
  return true
}
