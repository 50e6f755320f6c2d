import { isEqual } from '@habitra/utils'
import { isRefused, statusOf } from '../http'
import { isSent, type SentRecord } from '../readableRecords'
import { readSurely, writeSurely, type Write } from './writeSurely'

/*
 * When a reply gets lost, the platform may have done what it was asked. Its list then tells, so that nobody hears of a
 * failure where there was none, and makes a second record like the first.
 */

export interface Named {
  id: number
  name?: string
}

/** `Reply`: what the platform answers, where that isn't the record. */
export interface Creation<Item extends Named, Reply = Item> {
  create: () => Promise<Reply>
  name: string | undefined
  /** The records from before, without which the new one can't be told from another of its name. */
  known: readonly Item[] | undefined
  readAll: () => Promise<readonly Item[]>
}

export const createSurely = <Item extends Named, Reply>({
  create,
  readAll,
  ...creation
}: Creation<Item, Reply>): Promise<Item | Reply> =>
  writeSurely({
    write: create,
    read: creation.known && (async () => findCreated(await readAll(), creation)),
  })

export const findCreated = <Item extends Named>(
  records: readonly Item[] | undefined,
  { name, known }: Pick<Creation<Item>, 'name' | 'known'>,
) => known && records?.find((record) => record.name === name && !known.some(({ id }) => id === record.id))

interface Change<Item extends Named, Reply> {
  change: () => Promise<Reply>
  id: number | undefined
  /** Whether the record holds all that was sent. */
  isChanged: (record: Item) => boolean
  readAll: () => Promise<readonly Item[]>
}

export const changeSurely = <Item extends Named, Reply>({
  change,
  id,
  isChanged,
  readAll,
}: Change<Item, Reply>): Promise<Item | Reply> =>
  writeSurely({
    write: change,
    read: async () => (await readAll()).find((record) => record.id === id && isChanged(record)),
  })

/** For an editor of a whole record. Deleted by somebody else meanwhile, it is made anew: what was set is to run all the same. */
export async function changeOrCreateSurely<Item extends Named, Reply>({
  change,
  id,
  isChanged,
  ...creation
}: Change<Item, Reply> & Creation<Item, Reply>): Promise<Item | Reply> {
  try {
    return await changeSurely({ change, id, isChanged, readAll: creation.readAll })
  } catch (error) {
    if (statusOf(error) === 404) return createSurely(creation)
    throw error
  }
}

interface Sending<Sent, Item> extends Pick<Write<Item, Item>, 'isDoneOnce'> {
  sent: Sent
  write: () => Promise<Item>
  /** Gives the record that was made of what was sent. */
  find: (sent: Sent) => Promise<Item | undefined>
}

/**
 * For what the resident may send again: when nobody could tell what had become of a try, the next one that is the same looks
 * for its record, in place of making a second one.
 */
export function createSureSending<Sent>(isSame: (earlier: Sent, sent: Sent) => boolean = isEqual) {
  const unanswered = new Set<Sent>()
  return async <Item>({ sent, find, ...sending }: Sending<Sent, Item>) => {
    const earlier = [...unanswered].find((one) => isSame(one, sent))
    const found = earlier && (await readSurely(() => find(earlier)))
    if (earlier) unanswered.delete(earlier)
    if (found) return found
    try {
      return await writeSurely({ ...sending, read: () => find(sent) })
    } catch (error) {
      if (!isRefused(error)) unanswered.add(sent)
      throw error
    }
  }
}

interface Deletion {
  remove: () => Promise<unknown>
  id: number | undefined
  /** Reads the list as the platform sends it: a record that can't be read isn't gone. */
  readSent: () => Promise<readonly SentRecord[]>
}

export async function deleteSurely({ remove, id, readSent }: Deletion) {
  try {
    await writeSurely({
      write: remove,
      read: async () => (id !== undefined && !isSent(await readSent(), id)) || undefined,
    })
  } catch (error) {
    if (statusOf(error) !== 404) throw error
  }
}
