import { isEqual } from '@habitra/utils'
import { isRefused } from '../http'
import { briefly } from '../timeLimit'
import { writeSurely } from './writeSurely'

interface LatestChange<Change, Item, Reply> {
  /** With the revision (`rev`) of the record that the resident has seen. */
  change: Change
  write: (change: Change) => Promise<Reply>
  read: () => Promise<Item>
  isDone: (held: Item, change: Change) => boolean
  /** The change for the record as somebody else has left it; nothing where it can't be made any more. */
  renew: (change: Change, held: Item) => Change | undefined | Promise<undefined>
}

/** For a record of which the platform takes a change only with its latest revision: somebody else may have been faster. */
export async function changeLatest<Change, Item, Reply>({
  change,
  write,
  read,
  isDone,
  renew,
}: LatestChange<Change, Item, Reply>): Promise<Item | Reply> {
  const send = (sent: Change) =>
    writeSurely({
      write: () => write(sent),
      read: async () => {
        const held = await read()
        return isDone(held, sent) ? held : undefined
      },
    })
  try {
    return await send(change)
  } catch (error) {
    const held = isRefused(error) ? await briefly(read()) : undefined
    if (held === undefined) throw error
    // Somebody else may have done the same, or an earlier try.
    if (isDone(held, change)) return held
    const renewed = await renew(change, held)
    // The same again would be refused again.
    if (!renewed || isEqual(renewed, change)) throw error
    return send(renewed)
  }
}
