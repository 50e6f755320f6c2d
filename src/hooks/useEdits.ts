import { useRef } from 'react'
import type { Edit } from '../utils/edits'

/** Makes of what an editor began with, and of what it holds when it is saved, what a save has to know of both. */
export function useEdits<Value>(start: Value) {
  const sent = useRef<Value[]>([])
  return (after: Value): Edit<Value> => {
    const before = [start, ...sent.current]
    sent.current.push(after)
    return { before, after }
  }
}
