import type { ApiCredentials } from './types'

type Listener = (credentials: ApiCredentials | undefined) => void

const listeners = new Set<Listener>()
let last: ApiCredentials | undefined

/** Older credentials than those announced last are kept quiet. */
export function emitNewCredentials(credentials: ApiCredentials | undefined) {
  if (credentials === last) return
  if (credentials && last && Number(last.data.expires) > Number(credentials.data.expires)) return
  last = credentials
  listeners.forEach((listener) => listener(credentials))
}

/** The listener hears at once of what was announced last. */
export function subscribeToCredentials(listener: Listener) {
  listeners.add(listener)
  listener(last)
  return () => void listeners.delete(listener)
}
