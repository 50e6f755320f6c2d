import { connectivity } from '../../bridges/connectivity'
import { quietly } from './quietly'

type Load = () => Promise<unknown>

/** The screens whose code hasn't been loaded ahead; the near ones open from the dashboard. */
const waiting = { near: [] as Load[], far: [] as Load[] }

/** Called for each screen as soon as the code that leads to it has run. */
export const noteScreen = (load: Load, { isOneTapAway = false } = {}) =>
  void waiting[isOneTapAway ? 'near' : 'far'].push(load)

/**
 * Loads the screens' code, one after the other, whenever the app has nothing else to do: each then opens at once. On a
 * connection that saves data it loads only the near ones. After these it does what else shall be done ahead. Returns a
 * function that stops it.
 */
export function loadScreensAhead(others: (() => unknown)[] = []) {
  let isStopped = false
  const left = [...others]
  const goOn = async () => {
    await idle()
    if (isStopped) return
    const load = waiting.near.shift() ?? left.shift() ?? (connectivity.savesData() ? undefined : waiting.far.shift())
    if (!load) return
    try {
      await quietly(load)
    } catch {
      // Then it loads when it is opened.
    }
    await goOn()
  }
  void goOn()
  return () => {
    isStopped = true
  }
}

const idle = () => new Promise<unknown>((resolve) => (globalThis.requestIdleCallback ?? setTimeout)(resolve))
