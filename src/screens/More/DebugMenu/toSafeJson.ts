const HIDDEN = '***'

/** What is called so opens an account, a network, a call or the support chat. Door codes are called "code", and stay. */
const secret = /password|token|secret|authorization|auth_?code|psk$|shared_?key|encrypted_?key|credential$/i

/** JSON of what the app holds, for a developer: an error as its message, and "***" for what only the resident may know. */
export const toSafeJson = (value: unknown) => JSON.stringify(toSafe(value))

/** The same before it becomes a text. */
export function toSafe(value: unknown, holders: readonly object[] = []): unknown {
  if (typeof value === 'string') return toSafeText(value)
  if (typeof value !== 'object' || value === null) return value
  // Beside its message, that of a request holds the request.
  if (value instanceof Error) return value.message
  if (value instanceof Date) return value
  if (holders.includes(value)) return undefined // It would never end.
  const path = [...holders, value]
  if (Array.isArray(value)) return value.map((entry) => toSafe(entry, path))
  return Object.fromEntries(
    Object.entries(value).map(([name, entry]) => [name, toSafe(secret.test(name) ? hide(entry) : entry, path)]),
  )
}

/** A filter has lists of them. */
function hide(entry: unknown): unknown {
  if (Array.isArray(entry)) return entry.map(hide)
  return typeof entry === 'string' || typeof entry === 'number' ? HIDDEN : entry
}

/** Texts may be JSON themselves, like the names that the cache makes of its keys, or signed addresses. */
function toSafeText(text: string): string {
  if (/^[[{]/.test(text)) {
    try {
      return toSafeJson(JSON.parse(text))
    } catch {
      return text // It only begins like JSON.
    }
  }
  return text.replace(/([?&][^=&]*(?:token|signature)[^=&]*=)[^&]*/gi, `$1${HIDDEN}`)
}
