/** The queries that take the most room in a stored copy, by kind: ids in their keys are ignored. */
export function largestGroups(text: string) {
  const { clientState } = JSON.parse(text) as { clientState: { queries: { queryKey: unknown }[] } }
  const groups = new Map<string, { groupKey: unknown[]; queryCount: number; totalSize: number }>()
  for (const query of clientState.queries) {
    const groupKey = [query.queryKey].flat(2).map(shapeOf)
    const name = JSON.stringify(groupKey)
    const group = groups.get(name) ?? { groupKey, queryCount: 0, totalSize: 0 }
    group.queryCount += 1
    group.totalSize += JSON.stringify(query).length
    groups.set(name, group)
  }
  return [...groups.values()]
    .map((group) => ({ ...group, averageSize: Math.round(group.totalSize / group.queryCount) }))
    .sort((one, other) => other.totalSize - one.totalSize)
    .slice(0, 3)
}

function shapeOf(part: unknown) {
  if (typeof part === 'string' || part === null) return part
  if (typeof part === 'boolean') return false
  if (typeof part === 'number') return 0
  return Array.isArray(part) ? [] : {}
}
