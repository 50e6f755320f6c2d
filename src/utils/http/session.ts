let requests = new AbortController()

/** Ends with the session: what was asked for one resident must not be answered to the next. */
export const getSessionSignal = () => requests.signal

export function cancelSessionRequests() {
  requests.abort()
  requests = new AbortController()
}
