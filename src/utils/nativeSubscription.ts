/** One remembered subscription to an event of the phone. */
export function createNativeSubscription<Listener>(subscribe: (listener: Listener) => () => void) {
  let unsubscribe: (() => void) | undefined
  const remove = () => {
    unsubscribe?.()
    unsubscribe = undefined
  }
  return {
    /** Does nothing while somebody listens. */
    addFirst: (listener: Listener) => {
      unsubscribe ??= subscribe(listener)
    },
    /** Ends the earlier subscription: the latest listener is the one that is on screen. */
    replace: (listener: Listener) => {
      remove()
      unsubscribe = subscribe(listener)
    },
    remove,
  }
}
