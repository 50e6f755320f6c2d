import { getIds, UnreadableError } from '@habitra/utils'

/**
 * The records of a reply without the malformed ones, which cost neither their neighbours nor the screen. Throws when the reply
 * holds no list: it is then read again, instead of passing for an empty list. `what` names the records in the warning.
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

/** A whole list. Throws when it has records but none can be read: its screen then says so, and not that the list is empty. */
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

/**
 * One page of a list. Only the first page throws when none of its records can be read: if a later page failed, the pages
 * before it would no longer be refreshed.
 */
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

/** Whether a list holds the record, readable or not. An entry without a readable id may be the record, and counts as such. */
export const isSent = (sent: readonly SentRecord[], id: number) =>
  sent.some((record) => Number(record?.id ?? id) === id)

/** A list inside a record. A malformed list counts as empty, so that it doesn't cost the whole record. */
export const listOf = <Entry>(entries: Entry[] | null | undefined): Entry[] => (Array.isArray(entries) ? entries : [])

/**
 * The single record of a reply. Throws when the reply is no record, such as a page of text, or when `isReadable` refuses it:
 * the read has then failed and is tried again.
 */
export function readableRecord<Sent>(
  what: string,
  record: Sent,
  isReadable: (record: Partial<Sent>) => boolean = () => true,
): Sent {
  if (typeof record === 'object' && record !== null && isReadable(record)) return record
  throw new Error(`[${what}] the reply cannot be read`)
}

/** Whether the id is a number or the text of a number. Callers turn it into a number, since the app compares ids as numbers. */
export const hasNumericId = ({ id }: { id?: unknown }) => Number(id) > 0

/** The text of a text, number or flag; undefined for an object and for what is missing. */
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

/** The record with a text for its author's name, empty when the platform sends no name. */
export const withAuthor = <Sent extends { created_by: { display_name: string } }>(record: Sent): Sent => ({
  ...record,
  created_by: { ...record.created_by, display_name: toText(record.created_by?.display_name) ?? '' },
})
