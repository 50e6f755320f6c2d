import { getDefaultStore } from 'jotai'
import { queryPersistenceAtom } from '../../app/store/atoms/queryPersistence'
import { crashReporting } from '../../bridges/crashReporting'
import { persistQueries, unpersistQueries } from './client'
import { removeSnapshot } from './QueryAsyncStorage'

const store = getDefaultStore()

/** Off also removes what is stored. */
export function setQueryPersistence(on: boolean) {
  if (store.get(queryPersistenceAtom) === on) return
  console.log(`[storage] ${on ? 'enabling' : 'disabling'} query persistence`)
  store.set(queryPersistenceAtom, on)
  if (on) {
    persistQueries()
  } else {
    unpersistQueries()
    removeSnapshot().catch(crashReporting.captureException)
  }
}

export const enableQueryPersistence = () => setQueryPersistence(true)
export const disableQueryPersistence = () => setQueryPersistence(false)

const switches = {
  setQueryPersistence,
  signalEnableQueryPersistence: enableQueryPersistence,
  signalDisableQueryPersistence: disableQueryPersistence,
}
export const useSetQueryPersistence = () => switches
