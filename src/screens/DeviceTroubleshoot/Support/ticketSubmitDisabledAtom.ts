import { atom, getDefaultStore } from 'jotai'

/** Whether the platform has asked for a break: no further ticket is sent meanwhile. */
export const ticketSubmitDisabledAtom = atom(false)
ticketSubmitDisabledAtom.debugLabel = 'ticketSubmitDisabledAtom'

/** Outlasts the screen. */
export function disableTicketSubmit() {
  const { set } = getDefaultStore()
  set(ticketSubmitDisabledAtom, true)
  setTimeout(() => set(ticketSubmitDisabledAtom, false), BREAK)
}

/** Milliseconds. */
const BREAK = 30_000
