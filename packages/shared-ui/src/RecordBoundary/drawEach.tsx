import type { ReactElement } from 'react'
import { RecordBoundary } from './RecordBoundary'

/** `records.map(draw)` for a few records outside a list: one that can't be drawn costs itself. Each needs its `key`, too. */
export const drawEach = <Item,>(
  records: readonly Item[],
  draw: (record: Item, index: number) => ReactElement | null | false,
) =>
  records.map((record, index) => {
    const entry = draw(record, index)
    return (
      entry && (
        <RecordBoundary key={entry.key} record={record}>
          {entry}
        </RecordBoundary>
      )
    )
  })
