/**
 * The records of a reply without those that can't be read: one malformed record then costs neither its neighbours nor
 * the screen. `what` names them in the warning, together with the id that they have under `idField`. Null is an empty list.
 */
export function readableRecords<Sent extends object>(
  what: string,
  records: Sent[] | null,
  isReadable: (record: Sent) => boolean,
  idField = 'id',
): Sent[] {
  return (records === null ? [] : records).filter((record: Sent | null) => {
    const isRecord = typeof record === 'object' && record !== null
    if (isRecord && isReadable(record)) return true
    console.warn(
      `[${what}] left out a record that cannot be read:`,
      isRecord ? Reflect.get(record, idField) : typeof record,
    )
    return false
  })
}

/**
 * The one record of a reply. Without what makes it one, or with a page of text in the platform's place, the read has failed
 * and is tried again.
 */
export function readableRecord<Sent>(
  what: string,
  record: Sent,
  isReadable: (record: Partial<Sent>) => boolean = () => true,
): Sent {
  if (typeof record === 'object' && record !== null && isReadable(record)) return record
  throw new Error(`[${what}] the reply cannot be read`)
}

/** A number or a flag says the same as its text; what is an object or missing says nothing. */
export const toText = (value: unknown) => (typeof value === 'object' || value === undefined ? undefined : String(value))

/** The record with a flag wherever its name promises one, such as "has_hub" or "ring_enabled". */
export function withFlags<Sent extends object>(record: Sent): Sent {
  const members = Object.entries(record).map(([name, value]: [string, unknown]) =>
    /^has_|_enabled$/.test(name) ? [name, Boolean(value)] : [name, value],
  )
  return Object.fromEntries(members) as Sent
}

/** The record with a text or nothing under each of these names. */
export const withTexts = <Sent extends object>(record: Sent, names: (keyof Sent)[]): Sent => ({
  ...record,
  ...Object.fromEntries(names.map((name) => [name, toText(record[name])])),
})
