export {
  client,
  hearNews,
  persistQueries,
  readChanged,
  readOnceMore,
  unpersistQueries,
  urgent,
  urgentAtFirst,
} from './client'
export { createScreenClient } from './createScreenClient'
export { FRESH_FOR, hardlyChanging, openHome } from './freshness'
export { onNewRecord } from './onNewRecord'
export {
  disableQueryPersistence,
  enableQueryPersistence,
  setQueryPersistence,
  useSetQueryPersistence,
} from './persistence'
export { forgetCopy, persistClient } from './persister'
export { QueryAsyncStorage, removeSnapshot } from './QueryAsyncStorage'
export { shouldRetryRecord } from './retries'
export { setRecord } from './setRecord'
export {
  addQueryPersistenceListener,
  getShouldPersistQueries,
  queryPersistenceIsDetermined,
  useShouldPersistQueries,
} from './shouldPersist'
export { denylist, filterClient, shouldSerialize } from './snapshot'
