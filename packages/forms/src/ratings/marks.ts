/**
 * A rating is the place of the chosen item, the first being 0; the left half of an item lies 0.5 before it, and -1 is
 * no choice.
 */
export interface RatingMarks {
  value: number
  /** What the mouse is on. */
  hovered?: number
  /** What was pressed last, if that took it back. */
  lowered?: number
}

export const NO_RATING = -1

/** How much of an item is drawn as chosen. */
export type Fill = 'full' | 'half' | 'none'

/** Up to which item the row is filled. Where a choice was just taken back, the mouse shows what is left of it. */
const getEnd = ({ value, hovered, lowered }: RatingMarks) =>
  hovered === undefined || (lowered !== undefined && hovered >= lowered) ? value : hovered

export function getFill(item: number, marks: RatingMarks): Fill {
  const missing = item - getEnd(marks)
  return missing <= 0 ? 'full' : missing === 0.5 ? 'half' : 'none'
}

/** Of faces and thumbs one alone is filled. */
export const getOnlyFill = (item: number, { value, hovered = value }: RatingMarks): Fill =>
  item === hovered ? 'full' : 'none'

/** All that can be chosen, in the order of the row. */
export const getChoices = (numItems: number, precision: 1 | 0.5) =>
  Array.from({ length: numItems / precision }, (_, index) => (index + 1) * precision - 1)
