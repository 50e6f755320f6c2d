/** One value held for the life of the process; `undefined` means that it hasn't been read yet. */
export function createMemoryCell<T>() {
  let value: T | undefined
  return {
    readThrough: () => value,
    writeThrough: <V extends T>(next: V) => {
      value = next
      return next
    },
    bust: () => {
      value = undefined
    },
  }
}
