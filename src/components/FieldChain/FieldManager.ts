export interface Field {
  name: string
  el: { focus: () => void; blur: () => void }
}

/** The text fields of one form, in the order in which they first appeared. */
export class FieldManager {
  fields: Field[] = []
  /** The name of the field that last took the focus. */
  focused?: string

  /** A field that comes back keeps its place, with its new element. */
  addField(field: Field) {
    const place = this.fields.findIndex(({ name }) => name === field.name)
    this.fields.splice(place < 0 ? this.fields.length : place, 1, field)
  }

  /** The first one before any has taken the focus. */
  getFocusedIndex = () =>
    Math.max(
      this.fields.findIndex(({ name }) => name === this.focused),
      0,
    )

  next = () => this.focusNeighbour(1)
  prev = () => this.focusNeighbour(-1)
  focusElement = (name: string) => this.fields.find((field) => field.name === name)?.el.focus()
  blur = () => this.fields[this.getFocusedIndex()]?.el.blur()

  private focusNeighbour(step: number) {
    const { length } = this.fields
    this.fields[(this.getFocusedIndex() + step + length) % length]?.el.focus()
  }
}
