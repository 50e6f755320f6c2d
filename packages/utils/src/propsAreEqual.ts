const readPath = (record: unknown, path: string): unknown =>
  path.split('.').reduce<unknown>((value, key) => (value == null ? value : Reflect.get(Object(value), key)), record)

const rowPaths = ['item.id', 'item.label', 'item.value']

/** Whether two sets of properties hold the very same values at the dotted paths; for the second argument of `memo`. */
export const propsAreEqual = (paths: readonly string[] = rowPaths, previous: object, next: object): boolean =>
  paths.every((path) => readPath(previous, path) === readPath(next, path))
