const listeners = new Set<() => void>()

/** Calls back each time the code of an opened screen has come, or has failed to. Returns a function that ends it. */
export function onScreenSettled(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** A moment later: by then React, which has asked for the code, knows it, too. */
export const tellScreenSettled = () => void setTimeout(() => listeners.forEach((listener) => listener()))
