import type { UnitListEntry } from '../../utils/units'

/** One section for each name of a property, as they come; "Unit 2" stands before "Unit 10". */
export function groupUnits(units: readonly UnitListEntry[]) {
  const byProperty = new Map<string, UnitListEntry[]>()
  for (const unit of units) {
    const title = unit.group.marketing_name
    byProperty.set(title, [...(byProperty.get(title) ?? []), unit])
  }
  return Array.from(byProperty, ([title, data]) => ({
    title,
    data: data.sort((a, b) => a.marketing_name.localeCompare(b.marketing_name, undefined, { numeric: true })),
  }))
}
