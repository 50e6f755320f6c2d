type QueryValue = string | number | boolean | null | undefined
export type QueryRecord = Record<string, QueryValue | readonly QueryValue[]>

/** A key that stands more than once gets a list; an empty text gives way to the next value. */
export function parseSearchQueryString(query: string): Record<string, string | string[]> {
  const values = new Map<string, string | string[]>()
  new URLSearchParams(query).forEach((value, key) => {
    const held = values.get(key)
    values.set(key, held ? [held, value].flat() : value)
  })
  return Object.fromEntries(values)
}

export function queryStringObjectToSearchParams(record: QueryRecord): URLSearchParams {
  const params = new URLSearchParams()
  for (const [key, value] of Object.entries(record)) {
    for (const item of [value].flat()) params.append(key, String(item))
  }
  return params
}

export const stringifyURLQueryObject = (record: QueryRecord): string =>
  queryStringObjectToSearchParams(record).toString()
