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
  /** The last command sent. Those in `waiting` go out when it is answered, or after `PATIENCE`. */
  let current: DeviceAttributeUpdate[] | undefined
  /** All commands without an answer yet, each with what cancels its request. */
  const sent = new Map<DeviceAttributeUpdate[], AbortController>()
  let onIdle: (() => void)[] = []

  function tellIdle() {
    onIdle.forEach((go) => go())
    onIdle = []
  }

  /** Sends all waiting commands as one, with the last state of each attribute. They share the answer. */
  function sendNext() {
    current = undefined
    if (waiting.length === 0) return tellIdle()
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
   * A command that hangs (`late`) may reach the device after the commands that followed it, and undo them: those are then sent
   * again. `met` is the device as the late command found it. Nothing is opened again: whoever stands at the door sees that it
   * is shut and taps once more, but whoever has left would find the home open.
   */
  function repeatLaterWishes(late: DeviceAttributeUpdate[], met: Device) {
    const later = late.flatMap(({ name, state }) => {
      const wish = wishes.getLast(name)
      if (!wish || wish.state === state || opens(wish)) return []
      return isUndone(wish, findReading(name, met)) ? { name, state: wish.state } : []
    })
    // Nobody waits for the answer to the repeated command: the card shows what the device reports.
    const answer = (result: Promise<Answer>) => void result.catch(() => undefined)
    if (later.length) waiting.unshift({ attributes: later, tappedAt: Date.now(), answer })
  }

  /** Whether the command would open what a later command shuts. */
  const isOvertaken = (update: DeviceAttributeUpdate) =>
    opens(update) && wishes.getLast(update.name)?.state !== update.state

  /** Cancels each "Unlock" that a "Lock" has followed: an app that is left may end before it could lock the door once more. */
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
    /** Resolves when no command is left or unanswered: a scene that the platform carries out has to come after all of them. */
    whenIdle: () =>
      new Promise<void>((resolve) => ((current || waiting.length) && !isLeft() ? onIdle.push(resolve) : resolve())),
    /**
     * Notes the states that a scene sets as the last wish, though the platform carries them out: a command that comes late then
     * gives way to the scene. Wishes given after `askedAt` stay.
     */
    note: (attributes: DeviceAttributeUpdate[], askedAt = Infinity) =>
      add(attributes.filter(({ name }) => (wishes.getLast(name)?.at ?? 0) <= askedAt)),
    /** For a noted wish that may not be carried out after all. */
    doubt: wishes.doubt,
    /** Sends everything at once, for an app that is left and may get no chance later. */
    sendNow: () => {
      endOvertaken()
      if (waiting.length) sendNext()
      tellIdle()
    },
    getUnanswered: wishes.getUnanswered,
  }
}
