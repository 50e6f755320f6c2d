import { isSameReading, type DeviceAttribute, type DeviceAttributeUpdate } from '@habitra/device-kit'

/** Milliseconds after which a device that hasn't answered won't. */
const LATE = 15_000

interface Wish {
  name: string
  state: string
  /** When it was given, in milliseconds. */
  at: number
  /** What the device has still to answer, in the order in which it was asked. */
  unanswered: string[]
  /** What it read when it was asked, or when it answered the last time. */
  reading?: DeviceAttribute
  /** What it read when this was asked. */
  before?: DeviceAttribute
}

/** Stands for a state that nobody knows: it equals none. */
const UNKNOWN = ''

/** What a device was asked for, attribute by attribute, and whether it has answered. */
export function createWishes(getReading: (name: string) => DeviceAttribute | undefined) {
  const wishes = new Map<string, Wish>()

  /** A device answers one command after another, and reports also a state that it had before. */
  function getUnanswered(wish: Wish | undefined) {
    if (!wish || Date.now() - wish.at > LATE) return []
    const reading = getReading(wish.name)
    if (!isSameReading(reading, wish.reading)) {
      const answered = wish.unanswered.indexOf(reading?.last_read_state ?? UNKNOWN)
      wish.unanswered = answered < 0 ? [] : wish.unanswered.slice(answered + 1)
      wish.reading = reading
    }
    return wish.unanswered
  }

  return {
    add: (updates: DeviceAttributeUpdate[]) => {
      for (const { name, state } of updates) {
        const unanswered = [...getUnanswered(wishes.get(name)), state]
        const reading = getReading(name)
        wishes.set(name, { name, state, at: Date.now(), unanswered, reading, before: reading })
      }
    },
    /** For a command that has failed: the device may have got it or not. */
    doubt: (updates: DeviceAttributeUpdate[]) => {
      for (const { name, state } of updates) {
        const wish = wishes.get(name)
        if (wish) wish.unanswered = wish.unanswered.map((asked) => (asked === state ? UNKNOWN : asked))
      }
    },
    getLast: (name: string) => wishes.get(name),
    /** The states that the device will take on, as far as it hasn't answered yet. */
    getUnanswered: () =>
      [...wishes.values()].flatMap((wish): DeviceAttributeUpdate[] => {
        const state = getUnanswered(wish).at(-1)
        return state === undefined ? [] : [{ name: wish.name, state }]
      }),
  }
}

/**
 * Whether an earlier command that came late undoes the wish: `met` is the reading that it found. The device had done the
 * wish by then, or was about to. Otherwise somebody else has changed it, or nobody can tell: it stays as it is.
 */
export const isUndone = ({ state, before }: Wish, met: DeviceAttribute | undefined) =>
  met?.pending_state ? met.pending_state === state : met?.last_read_state === state && isLater(met, before)

const isLater = (reading: DeviceAttribute | undefined, before: DeviceAttribute | undefined) =>
  timeOf(reading) > timeOf(before)

const timeOf = (reading: DeviceAttribute | undefined) => Date.parse(reading?.last_read_state_changed_at ?? '')
