import { isEqual } from '@habitra/utils'
import { statusOf, type ReadOptions } from './http'
import { REREAD_LIMIT } from './timeLimit'

/*
 * An editor changes what was changed in it: of everything else the platform may have heard from another phone since the
 * editor was opened. So a save is worked out from what the platform holds at that moment.
 */

export interface Edit<Value> {
  /** As the editor began, and as earlier tries have sent it: what was changed once and changed back counts as chosen. */
  before: readonly Value[]
  /** As the resident leaves it. */
  after: Value
}

/** The record into which a save merges its edit, or nothing once somebody else has deleted it. */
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

/** A single choice. */
export const mergeValue = <Value>(edit: Edit<Value>, held: Value) => (isTouched(edit) ? edit.after : held)

/** Each member that the edit has is a choice of its own, a list too unless `rules` take it apart. */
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

/** Whether the platform holds all that was sent. Of a list it may have changed the order, and have added to the entries. */
export const holdsRecord = <Fields extends object>(held: Fields, sent: Fields) =>
  (Object.keys(sent) as (keyof Fields)[]).every((key) => {
    const [stored, value]: unknown[] = [held[key], sent[key]]
    return Array.isArray(stored) && Array.isArray(value) ? holdsEntries(stored, value) : isEqual(stored, value)
  })

const holdsEntries = (held: readonly object[], sent: readonly object[]) =>
  held.length === sent.length && sent.every((entry) => held.some((stored) => isEqual({ ...stored, ...entry }, stored)))

/**
 * For a list of things that stay the same thing while they change. Entries with the same key are one thing, such as all that
 * becomes of one device. Moved by the resident, they stand as chosen, and else as the platform has them.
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

/** What only the second list has comes behind the neighbour that it has there. */
function weave<Key>(keys: readonly Key[], others: readonly Key[]) {
  const all = [...keys]
  let place = 0
  for (const key of others) {
    if (!all.includes(key)) all.splice(place, 0, key)
    place = all.indexOf(key) + 1
  }
  return all
}
