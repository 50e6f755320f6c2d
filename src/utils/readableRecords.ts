import { getIds, UnreadableError } from '@habitra/utils'

/**
 * The records of a reply, each read by itself: a malformed one costs neither its neighbours nor the screen. What isn't a list
 * has failed and is read again, so that nobody is told of an empty one. `what` names the records in the warning.
 */
export function readableRecords<Sent extends object, Read = Sent>(
  what: string,
  records: Sent[],
  isReadable: (record: Sent) => boolean,
  read?: (record: Sent) => Read,
): Read[]
export function readableRecords(
  what: string,
  records: unknown,
  isReadable: (record: object) => boolean,
  read: (record: object) => unknown = (record) => record,
) {
  if (!Array.isArray(records)) throw new Error(`[${what}] the reply holds no list`)
  return records.flatMap((record: unknown) => {
    try {
      if (typeof record === 'object' && record !== null && isReadable(record)) return [read(record)]
    } catch {
      // What can't be checked can't be read either.
    }
    console.warn(`[${what}] left out a record that cannot be read:`, getIds(record))
    return []
  })
}

/**
 * A whole list. When nothing in it can be read, that is what its screen says: the platform holds something, so nobody is
 * told that there is nothing.
 */
export function readableList<Sent extends object, Read = Sent>(
  what: string,
  sent: Sent[],
  isReadable: (record: Sent) => boolean,
  read?: (record: Sent) => Read,
) {
  const records = readableRecords(what, sent, isReadable, read)
  if (sent.length > 0 && records.length === 0) throw new UnreadableError(`[${what}] none can be read`)
  return records
}

/** A page of a list by itself. A later one stands behind others, which go on being renewed when nothing on it can be read. */
export function readablePage<Sent extends object, Page extends { records: Sent[] }, Read = Sent>(
  what: string,
  data: Page & { records: Sent[] },
  page: number,
  isReadable: (record: Sent) => boolean,
  read?: (record: Sent) => Read,
) {
  const readRecords = page === 1 ? readableList<Sent, Read> : readableRecords<Sent, Read>
  return { ...data, records: readRecords(what, data.records, isReadable, read) }
}

/** What stands in a list as the platform sends it. */
export type SentRecord = { id?: unknown } | null

/** Whether a list holds the record, be it one that its reader has to leave out. One without a readable id may be any. */
export const isSent = (sent: readonly SentRecord[], id: number) =>
  sent.some((record) => Number(record?.id ?? id) === id)

/** For a list inside a record, which is worth more than this part of it. */
export const listOf = <Entry>(entries: Entry[] | null | undefined): Entry[] => (Array.isArray(entries) ? entries : [])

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

/** Whether the record has a number for its id, be it as a text. Its reader makes a number of it, by which others know it. */
export const hasNumericId = ({ id }: { id?: unknown }) => Number(id) > 0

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

/** Whoever a record is from, and be it somebody without a name, it can be read. */
export const withAuthor = <Sent extends { created_by: { display_name: string } }>(record: Sent): Sent => ({
  ...record,
  created_by: { ...record.created_by, display_name: toText(record.created_by?.display_name) ?? '' },
})
