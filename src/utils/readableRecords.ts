/**
 * The records of a reply without those that can't be read: one malformed record then costs neither its neighbours nor
 * the screen. `what` names them in the warning.
 */
export function readableRecords<Sent extends { id: unknown }>(
  what: string,
  records: Sent[],
  isReadable: (record: Sent) => boolean,
): Sent[] {
  return records.filter((record: Sent | null) => {
    const readable = typeof record === 'object' && record !== null && isReadable(record)
    if (!readable) console.warn(`[${what}] left out a record that cannot be read:`, record?.id)
    return readable
  })
}
