/**
 * A request path with its ids, each encoded as one segment: apiPath`/v2/devices/${deviceId}`.
 * A missing id throws, so that the request isn't sent; so do "." and "..", which address another path however encoded.
 */
export function apiPath(parts: TemplateStringsArray, ...ids: (string | number | null | undefined)[]) {
  const segments = ids.map((id) => {
    const text = String(id ?? '')
    if (['', '.', '..', 'NaN'].includes(text)) throw new Error(`No id for the request path ${parts.join('{id}')}`)
    return encodeURIComponent(text)
  })
  return String.raw({ raw: parts }, ...segments)
}
