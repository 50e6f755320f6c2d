/** A map that makes its own keys: the time in milliseconds plus a random part. */
export class UniqueMap<T> extends Map<number, T> {
  generateId(): number {
    const id = Date.now() + Math.floor(Math.random() * 100_000)
    return this.has(id) ? this.generateId() : id
  }

  add(value: T): number {
    const id = this.generateId()
    this.set(id, value)
    return id
  }
}
