import type { DeviceAttribute, DeviceAttributeUpdate } from '@habitra/device-kit'
import { statusOf } from '../http'
import { removeDuplicateAttributesAndSortForUpdate } from './attributes'
import { createWishes } from './wishes'

/** Milliseconds for which a command that hangs holds back the next one. */
const PATIENCE = 5000

/** Milliseconds for which a resident stands at the door that is to open. */
const PRESENCE = 15_000

interface Surroundings<Answer> {
  /** `tappedAt` says when the last of these wishes was given. */
  request: (attributes: DeviceAttributeUpdate[], tappedAt: number) => Promise<Answer>
  /** What the device reads at the moment. */
  getReading: (name: string) => DeviceAttribute | undefined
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
export function createCommandQueue<Answer>({ request, getReading }: Surroundings<Answer>) {
  const wishes = createWishes(getReading)
  let waiting: Waiting<Answer>[] = []
  /** The command that the others wait for. */
  let current: DeviceAttributeUpdate[] | undefined

  /** Those that wait leave as one command, with the last state of each attribute, and share its answer. */
  function sendNext() {
    current = undefined
    if (waiting.length === 0) return
    const attributes = removeDuplicateAttributesAndSortForUpdate(waiting.flatMap((command) => command.attributes))
    const answer = request(attributes, Math.max(...waiting.map(({ tappedAt }) => tappedAt)))
    waiting.forEach((command) => command.answer(answer))
    waiting = []

    current = attributes
    const letNextGo = () => {
      if (!current || current === attributes) sendNext()
    }
    const timer = setTimeout(letNextGo, PATIENCE)
    const end = (isCarriedOut: boolean) => {
      clearTimeout(timer)
      if (isCarriedOut) repeatLaterWishes(attributes)
      letNextGo()
    }
    answer.then(
      () => end(true),
      (error) => {
        wishes.doubt(attributes)
        // Without a reply the platform may have taken it all the same.
        end(statusOf(error) === undefined)
      },
    )
  }

  /** Commands that didn't wait for this one may have reached the device before it. */
  function repeatLaterWishes(late: DeviceAttributeUpdate[]) {
    const later = late.flatMap(({ name, state }) => {
      const wish = wishes.getLast(name)
      const isOutdated = wish && opens(wish) && Date.now() - wish.at > PRESENCE
      return wish && wish.state !== state && !isOutdated ? { name, state: wish.state } : []
    })
    // Nobody waits for this one: the card shows what the device makes of it.
    const answer = (result: Promise<Answer>) => void result.catch(() => undefined)
    if (later.length) waiting.unshift({ attributes: later, tappedAt: Date.now(), answer })
  }

  return {
    send: (attributes: DeviceAttributeUpdate[]) =>
      new Promise<Answer>((answer) => {
        wishes.add(attributes)
        waiting.push({ attributes, tappedAt: Date.now(), answer })
        if (!current) sendNext()
      }),
    /** For an app that is left, and may not come to it later. */
    sendNow: () => {
      if (waiting.length) sendNext()
    },
    getUnanswered: wishes.getUnanswered,
  }
}

/** Of a door, a garage or a water valve: must not happen when nobody is there any more. */
const opens = ({ name, state }: DeviceAttributeUpdate) =>
  (name === 'locked' && state === 'false') || (name === 'open' && state === 'true')
