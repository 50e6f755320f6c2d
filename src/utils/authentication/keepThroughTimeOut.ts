import { getDefaultStore } from 'jotai'
import { TimedOutAtom } from '../../app/store/atoms/authentication'
import { onAuthStateFinalized } from './signals'

const store = getDefaultStore()

/** Milliseconds in which the platform tells somebody who comes back to the app that the session has ended. */
const RETURN = 20_000

/**
 * For what brings residents back to the app: whoever is signed out for having been away finds it after signing in again.
 * `restore` gets what the screens have taken up just before they went, nothing if there is none.
 */
export function keepThroughTimeOut<Way>(restore: (justTaken: Way | undefined) => void) {
  let taken: { way: Way; at: number } | undefined
  return {
    noteTaken: (way: Way) => void (taken = { way, at: Date.now() }),
    /** Returns what ends this. */
    follow: () =>
      store.sub(TimedOutAtom, () => {
        if (!store.get(TimedOutAtom)) return
        const since = Date.now() - RETURN
        // Sooner, the screens that are about to go would take it.
        onAuthStateFinalized(() => restore(taken && taken.at > since ? taken.way : undefined))
      }),
  }
}
