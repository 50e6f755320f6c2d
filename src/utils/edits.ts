import { isEqual } from '@habitra/utils'
import { statusOf, type ReadOptions } from './http'
import { REREAD_LIMIT } from './timeLimit'

/*
 * A save changes only what the resident has changed: another phone may have saved the same record since the editor was
 * opened. So the changes are laid over what the platform holds at that moment.
 */

export interface Edit<Value> {
  /** What the editor began with, and what earlier tries have sent: a change that was taken back is a choice, too. */
  before: readonly Value[]
  /** What the resident wants to save. */
  after: Value
}

/** The record as the platform holds it, for a save to merge its edit into; nothing once somebody else has deleted it. */
export async function readForSave<Stored>(read: (options: ReadOptions) => Promise<Stored>) {
  try {
    return await read({ timeout: REREAD_LIMIT })
  } catch (error) {
    if (statusOf(error) === 404) return undefined
    throw error
  }
}

type Merge<Value> = (edit: Edit<Value>, held: Value) => Value

/** Whether there is anything to save. */
export const isTouched = ({ before, after }: Edit<unknown>) => before.some((value) => !isEqual(value, after))

/** One choice: the resident's if they have made it, otherwise the platform's. */
export const mergeValue = <Value>(edit: Edit<Value>, held: Value) => (isTouched(edit) ? edit.after : held)

/** Each member is one choice, a list too, unless `rules` say how to take it apart. */
export function mergeRecord<Fields extends object>(
  { before, after }: Edit<Fields>,
  held: Fields,
  rules: { [Key in keyof Fields]?: Merge<Fields[Key]> } = {},
): Fields {
  const merged = { ...after }
  for (const key of Object.keys(after) as (keyof Fields)[]) {
    const merge = rules[key] ?? mergeValue
    merged[key] = merge({ before: before.map((fields) => fields[key]), after: after[key] }, held[key])
  }
  return merged
}

/** Whether the platform holds all that was sent. Its lists may have another order, and their entries further members. */
export const holdsRecord = <Fields extends object>(held: Fields, sent: Fields) =>
  (Object.keys(sent) as (keyof Fields)[]).every((key) => {
    const [stored, value]: unknown[] = [held[key], sent[key]]
    return Array.isArray(stored) && Array.isArray(value) ? holdsEntries(stored, value) : isEqual(stored, value)
  })

const holdsEntries = (held: readonly unknown[], sent: readonly unknown[]) =>
  held.length === sent.length && sent.every((entry) => held.some((stored) => holdsEntry(stored, entry)))

const holdsEntry = (stored: unknown, entry: unknown) =>
  isEqual(stored, typeof entry === 'object' ? Object.assign({}, stored, entry) : entry)

/**
 * For a list of several choices: entries with the same key are one, such as all that becomes of one device. The order is
 * the resident's if they have changed it, otherwise the platform's.
 */
export const mergeEntries =
  <Entry, Key>(getKey: (entry: Entry) => Key) =>
  (edit: Edit<readonly Entry[]>, held: readonly Entry[]): Entry[] => {
    const before = edit.before.map((list) => groupBy(list, getKey))
    const [after, others] = [groupBy(edit.after, getKey), groupBy(held, getKey)]
    const isMoved = before.some((groups) => !isEqual(commonKeys(groups, after), commonKeys(after, groups)))
    const order = isMoved ? weave([...after.keys()], [...others.keys()]) : weave([...others.keys()], [...after.keys()])
    return order.flatMap(
      (key) =>
        mergeValue({ before: before.map((groups) => groups.get(key)), after: after.get(key) }, others.get(key)) ?? [],
    )
  }

function groupBy<Entry, Key>(list: readonly Entry[], getKey: (entry: Entry) => Key) {
  const groups = new Map<Key, Entry[]>()
  for (const entry of list) groups.set(getKey(entry), [...(groups.get(getKey(entry)) ?? []), entry])
  return groups
}

const commonKeys = <Key>(groups: Map<Key, unknown>, others: Map<Key, unknown>) =>
  [...groups.keys()].filter((key) => others.has(key))

/** The first list, with what only the second has behind the neighbour that it has there. */
function weave<Key>(keys: readonly Key[], others: readonly Key[]) {
  const all = [...keys]
  let place = 0
  for (const key of others) {
    if (!all.includes(key)) all.splice(place, 0, key)
    place = all.indexOf(key) + 1
  }
  return all
}
