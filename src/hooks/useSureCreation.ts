import { useRef } from 'react'
import { isRefused } from '../utils/http'
import { createSurely, findCreated, readSurely, type Creation, type Named } from '../utils/sureWrites'

interface RepeatableCreation<Item extends Named, Reply> extends Creation<Item, Reply> {
  /** Gives the record what would have been created. */
  update: (id: number) => Promise<Reply>
}

/**
 * For an editor that lets the resident try again: when nobody could tell what had become of the tries before, the next one
 * looks for their record and changes that, in place of making a second one.
 */
export function useSureCreation<Item extends Named, Reply = Item>() {
  const unanswered = useRef<Creation<Item, Reply>[]>([])
  /** Found once, the record is known whatever it has been renamed to since. */
  const found = useRef<number>(undefined)
  return async ({ update, ...creation }: RepeatableCreation<Item, Reply>) => {
    if (unanswered.current.length) {
      const records = await readSurely(creation.readAll)
      const created =
        records?.find(({ id }) => id === found.current) ??
        unanswered.current.map((earlier) => findCreated(records, earlier)).find(Boolean)
      found.current = created?.id
      if (created) return update(created.id)
    }
    try {
      return await createSurely(creation)
    } catch (error) {
      if (!isRefused(error)) unanswered.current.push(creation)
      throw error
    }
  }
}
