type Listener = () => void

/** What a context carries of a store: it never changes, so the context itself redraws nobody. */
export interface StoreContextValue<Value> {
  getSnapshot: () => Value
  subscribe: (listener: Listener) => () => void
}

export class Store<Value> implements StoreContextValue<Value> {
  readonly listeners = new Set<Listener>()

  constructor(public value: Value) {}

  getSnapshot = () => this.value

  subscribe = (listener: Listener) => {
    this.listeners.add(listener)
    return () => void this.listeners.delete(listener)
  }

  notify = () => this.listeners.forEach((listener) => listener())

  setValue = (value: Value, notify = true) => {
    this.value = value
    if (notify) this.notify()
  }
}
