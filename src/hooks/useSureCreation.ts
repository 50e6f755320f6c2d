import { useRef } from 'react'
import { isRefused } from '../utils/http'
import { createSurely, findCreated, type Creation, type Named } from '../utils/sureWrites'

interface RepeatableCreation<Item extends Named> extends Creation<Item> {
  /** Gives the record what would have been created. */
  update: (id: number) => Promise<Item>
}

/**
 * For an editor that lets the resident try again: when nobody could tell what had become of the first try, the next one
 * looks for its record and changes that, in place of making a second one.
 */
export function useSureCreation<Item extends Named>() {
  const unanswered = useRef<Creation<Item>>(undefined)
  return async ({ update, ...creation }: RepeatableCreation<Item>) => {
    if (unanswered.current) {
      const created = findCreated(await creation.readAll(), unanswered.current)
      if (created) return update(created.id)
      unanswered.current = undefined
    }
    try {
      return await createSurely(creation)
    } catch (error) {
      if (!isRefused(error)) unanswered.current = creation
      throw error
    }
  }
}
