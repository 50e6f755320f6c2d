import type { DirectorySection } from './sections'

export const ITEM_HEIGHT = 64

interface RowHeights {
  /** Above the first row of a section. */
  sectionGap: number
  /** Below every row. */
  rowGap: number
  /** Between two sections. */
  band: number
}

/** Where the list has a row that it hasn't drawn yet. It also counts a head and a foot for each section, of no height. */
export function getRowLayout(
  sections: readonly Pick<DirectorySection<unknown>, 'data'>[],
  index: number,
  { sectionGap, rowGap, band }: RowHeights,
) {
  let offset = 0
  let place = index
  for (const [position, { data }] of sections.entries()) {
    const count = data.length
    const lastBand = position < sections.length - 1 ? band : 0
    const heightOf = (rows: number) =>
      rows <= 0 ? 0 : sectionGap + rows * (ITEM_HEIGHT + rowGap) + (rows >= count ? lastBand : 0)
    if (place <= count + 1) {
      const above = heightOf(place - 1)
      return { index, offset: offset + above, length: heightOf(Math.min(place, count)) - above }
    }
    offset += heightOf(count)
    place -= count + 2
  }
  return { index, offset, length: 0 }
}
