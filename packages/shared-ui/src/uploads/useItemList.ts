import { useEffect, useRef } from 'react'

/**
 * Changes the caller's list from what it is at that moment: an upload takes its time, and others start, end or are
 * removed meanwhile. Once the view has gone, nothing reaches the caller any more.
 */
export function useItemList<Item>(items: readonly Item[], onChange: (items: Item[]) => void) {
  const latest = useRef<{ items: readonly Item[]; onChange: (items: Item[]) => void }>(undefined)
  useEffect(() => {
    latest.current = { items, onChange }
  })
  useEffect(
    () => () => {
      latest.current = undefined
    },
    [],
  )
  return {
    count: () => latest.current?.items.length ?? 0,
    change: (update: (items: readonly Item[]) => Item[]) => {
      if (!latest.current) return
      const { onChange: report, items: before } = latest.current
      const next = update(before)
      latest.current = { items: next, onChange: report }
      report(next)
    },
  }
}

/** Puts what has been uploaded in the place of what stood for it. */
export function replaceItems<Item extends { id: string }>(
  items: readonly Item[],
  placeholders: readonly Item[],
  uploaded: readonly Item[],
) {
  const isReplaced = ({ id }: Item) => placeholders.some((placeholder) => placeholder.id === id)
  const place = items.findIndex(isReplaced)
  const before = place < 0 ? items : items.slice(0, place)
  const after = place < 0 ? [] : items.slice(place).filter((item) => !isReplaced(item))
  return [...before, ...uploaded, ...after]
}
