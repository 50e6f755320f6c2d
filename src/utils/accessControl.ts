import { accessControl } from '../bridges/accessControl'

/** The phone ends all listening at once, so it is told only when nobody is left. */
const bleListeners = new Set<(isOn: boolean) => void>()

/** Tells each time that Bluetooth goes on or off, until the returned function is called. */
export function onBleStatus(listener: (isOn: boolean) => void) {
  if (bleListeners.size === 0) {
    accessControl.listenForBleStatusChanges(({ enabled }) => bleListeners.forEach((each) => each(enabled)))
  }
  bleListeners.add(listener)
  return () => {
    bleListeners.delete(listener)
    if (bleListeners.size === 0) accessControl.removeBleStatusListeners()
  }
}

interface UnlockListener {
  onInProgress: () => void
  onComplete: () => void
  onError: (event: { message?: string }) => void
}

/** Who shows a hands-free pass, the latest last. */
const holders = new Set<{ credential: object; listener: UnlockListener }>()
/** What the phone answers readers with. It lets go of all passes at once. */
const held = new Set<object>()

/**
 * Readers open to the pass until the returned function is called. A pass that several cards show tells the latest of them
 * only, so that a door that opens counts once.
 */
export function holdPass(credential: object, listener: UnlockListener) {
  const holder = { credential, listener }
  holders.add(holder)
  const latest = () => [...holders].findLast((each) => each.credential === credential)?.listener
  if (!held.has(credential)) {
    held.add(credential)
    accessControl.registerRefreshWithCredential({
      apiCredential: credential,
      onInProgress: () => latest()?.onInProgress(),
      onComplete: () => latest()?.onComplete(),
      onError: (event) => latest()?.onError(event),
    })
  }
  return () => {
    holders.delete(holder)
    if (holders.size > 0) return
    held.clear()
    accessControl.unsubscribe()
  }
}
