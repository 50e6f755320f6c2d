import { type DeviceAttributeUpdate, type DeviceRecord } from '@habitra/device-kit'
import { opens, removeDuplicateAttributesAndSortForUpdate } from './attributes'
import { createWishes, isUndone } from './wishes'

/** Milliseconds for which a command that hangs holds back the next one. */
const PATIENCE = 5000

type Device = Pick<DeviceRecord, 'attributes'>

interface Surroundings<Answer> {
  /**
   * Resolves with the device as the command met it. `tappedAt` says when the last of these wishes was given, `isWanted`
   * whether the command may still leave the phone.
   */
  request: (
    attributes: DeviceAttributeUpdate[],
    sending: { tappedAt: number; signal: AbortSignal; isWanted: () => boolean },
  ) => Promise<Answer>
  /** The device as it was last read. */
  getDevice: () => Device | undefined
  /** Whether the app is in the background, where a phone stops its timers. */
  isLeft: () => boolean
}

interface Waiting<Answer> {
  attributes: DeviceAttributeUpdate[]
  tappedAt: number
  answer: (answer: Promise<Answer>) => void
}

/**
 * The commands to one device, whoever gives them, one after another: an "Unlock" that is held up on its way must not reach
 * the door after the "Lock" that followed it.
 */
export function createCommandQueue<Answer extends Device>({ request, getDevice, isLeft }: Surroundings<Answer>) {
  const findReading = (name: string, device: Device | undefined) =>
    device?.attributes?.find((attribute) => attribute.name === name)
  const wishes = createWishes((name) => findReading(name, getDevice()))
  let waiting: Waiting<Answer>[] = []
  /** The command that the others wait for. */
  let current: DeviceAttributeUpdate[] | undefined
  /** Without an answer yet. */
  const sent = new Map<DeviceAttributeUpdate[], AbortController>()
  let onIdle: (() => void)[] = []

  function letOthersGo() {
    onIdle.forEach((go) => go())
    onIdle = []
  }

  /** Those that wait leave as one command, with the last state of each attribute, and share its answer. */
  function sendNext() {
    current = undefined
    if (waiting.length === 0) return letOthersGo()
    const attributes = removeDuplicateAttributesAndSortForUpdate(waiting.flatMap((command) => command.attributes))
    const controller = new AbortController()
    const answer = request(attributes, {
      tappedAt: Math.max(...waiting.map(({ tappedAt }) => tappedAt)),
      signal: controller.signal,
      isWanted: () => !attributes.some(isOvertaken),
    })
    sent.set(attributes, controller)
    waiting.forEach((command) => command.answer(answer))
    waiting = []

    current = attributes
    const letNextGo = () => {
      if (!current || current === attributes) sendNext()
    }
    const timer = setTimeout(letNextGo, PATIENCE)
    void answer
      .then(
        (met) => repeatLaterWishes(attributes, met),
        () => wishes.doubt(attributes),
      )
      .finally(() => {
        clearTimeout(timer)
        sent.delete(attributes)
        letNextGo()
      })
  }

  /**
   * Commands that didn't wait for this one may have reached the device before it, and are undone then. `met` is the device
   * as this one met it. Nothing opens by itself: whoever stands there sees that it is shut, and taps again. Whoever left
   * would find the home open.
   */
  function repeatLaterWishes(late: DeviceAttributeUpdate[], met: Device) {
    const later = late.flatMap(({ name, state }) => {
      const wish = wishes.getLast(name)
      if (!wish || wish.state === state || opens(wish)) return []
      return isUndone(wish, findReading(name, met)) ? { name, state: wish.state } : []
    })
    // Nobody waits for this one: the card shows what the device makes of it.
    const answer = (result: Promise<Answer>) => void result.catch(() => undefined)
    if (later.length) waiting.unshift({ attributes: later, tappedAt: Date.now(), answer })
  }

  /** Whether it would open what was to be shut since. */
  const isOvertaken = (update: DeviceAttributeUpdate) =>
    opens(update) && wishes.getLast(update.name)?.state !== update.state

  /** An app that is left may not live to put right what an "Unlock" does that comes after the "Lock". */
  function endOvertaken() {
    sent.forEach((controller, attributes) => attributes.some(isOvertaken) && controller.abort())
  }

  function add(attributes: DeviceAttributeUpdate[]) {
    wishes.add(attributes)
    if (isLeft()) endOvertaken()
  }

  return {
    send: (attributes: DeviceAttributeUpdate[]) =>
      new Promise<Answer>((answer) => {
        add(attributes)
        waiting.push({ attributes, tappedAt: Date.now(), answer })
        if (!current || isLeft()) sendNext()
      }),
    /** For whatever else changes the device: it begins when the commands before it have gone out. */
    whenIdle: () =>
      new Promise<void>((resolve) => ((current || waiting.length) && !isLeft() ? onIdle.push(resolve) : resolve())),
    /**
     * Counts as the last wish though somebody else carries it out: a command that comes late gives way to it. What was
     * wished after `askedAt` stays.
     */
    note: (attributes: DeviceAttributeUpdate[], askedAt = Infinity) =>
      add(attributes.filter(({ name }) => (wishes.getLast(name)?.at ?? 0) <= askedAt)),
    /** For a noted wish that may not be carried out after all. */
    doubt: wishes.doubt,
    /** For an app that is left, and may not come to it later. */
    sendNow: () => {
      endOvertaken()
      if (waiting.length) sendNext()
      letOthersGo()
    },
    getUnanswered: wishes.getUnanswered,
  }
}
