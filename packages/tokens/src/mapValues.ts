/** `Object.fromEntries` forgets which keys went in; here they keep their names. */
export const mapValues = <Key extends string, In, Out>(table: Record<Key, In>, change: (value: In, key: Key) => Out) =>
  Object.fromEntries(Object.entries<In>(table).map(([key, value]) => [key, change(value, key as Key)])) as Record<
    Key,
    Out
  >
