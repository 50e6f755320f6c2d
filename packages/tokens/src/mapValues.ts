/** The same names with other values. */
export function mapValues<Key extends string, In, Out>(table: Record<Key, In>, change: (value: In, key: Key) => Out) {
  const changed = {} as Record<Key, Out>
  for (const key in table) changed[key] = change(table[key], key)
  return changed
}
