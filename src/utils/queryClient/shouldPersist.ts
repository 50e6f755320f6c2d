import { getDefaultStore, useAtomValue } from 'jotai'
import { queryPersistenceAtom } from '../../app/store/atoms/queryPersistence'

const store = getDefaultStore()

export const queryPersistenceIsDetermined = () => store.get(queryPersistenceAtom) !== undefined

export function getShouldPersistQueries() {
  const on = store.get(queryPersistenceAtom)
  if (on !== undefined) return on
  const error = new Error('attempted to get value of queryPersistenceAtom before setup() completed')
  console.error(error.stack)
  throw error
}

export const useShouldPersistQueries = () => useAtomValue(queryPersistenceAtom)

export const addQueryPersistenceListener = (callback: (on: boolean) => void) =>
  store.sub(queryPersistenceAtom, () => callback(getShouldPersistQueries()))
