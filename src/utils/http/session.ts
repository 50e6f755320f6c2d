let requests = new AbortController()

/** Aborted when the session ends: answers meant for one resident must not reach the next. */
export const getSessionSignal = () => requests.signal

export function cancelSessionRequests() {
  requests.abort()
  requests = new AbortController()
}
