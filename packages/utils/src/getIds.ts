/** What names a record in a report: of the rest of it nothing may leave the phone. */
export const getIds = (record: unknown): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(record ?? {}).filter(
      ([name, value]) => /(^|_)(id|type)$/.test(name) && ['number', 'string'].includes(typeof value),
    ),
  )
