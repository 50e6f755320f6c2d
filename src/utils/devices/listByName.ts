interface NamedDevice {
  id: number
  name: string
}

/** What a plain list shows of the devices. Upper-case names come first. */
export const listByName = (devices: readonly NamedDevice[]): NamedDevice[] =>
  devices
    .map(({ id, name }) => ({ id, name }))
    .sort((one, other) => (one.name < other.name ? -1 : Number(one.name > other.name)))
