export {
  client,
  FRESH_FOR,
  getTimeLimit,
  hardlyChanging,
  hearNews,
  openHome,
  persistQueries,
  shouldRetryRecord,
  startOutage,
  unpersistQueries,
  urgent,
} from './client'
export { createScreenClient } from './createScreenClient'
export { onNewRecord } from './onNewRecord'
export {
  disableQueryPersistence,
  enableQueryPersistence,
  setQueryPersistence,
  useSetQueryPersistence,
} from './persistence'
export { forgetCopy, persistClient } from './persister'
export { QueryAsyncStorage, removeSnapshot } from './QueryAsyncStorage'
export { setRecord } from './setRecord'
export {
  addQueryPersistenceListener,
  getShouldPersistQueries,
  queryPersistenceIsDetermined,
  useShouldPersistQueries,
} from './shouldPersist'
export { denylist, filterClient, shouldSerialize } from './snapshot'
