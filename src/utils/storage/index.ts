export { keyValueStore } from '../../bridges/keyValueStore'
export { getAsyncStorageBooleanFactory, useAsyncStorageBooleanMutation, useAsyncStorageBooleanQuery } from './booleans'
export {
  clearStores,
  concurrentAsyncStorage,
  useConcurrentAsyncStorage,
  type ConcurrentStore,
} from './concurrentAsyncStorage'
export {
  onboardedQuery,
  useIsTourDismissed,
  useOnboarded,
  useSabbathMode,
  useSetOnboarded,
  useSetSabbathMode,
  useSetTourDismissed,
} from './flags'

export {
  fetchHubRebootState,
  setHubRebootState,
  useHubRebootState,
  useSetHubRebootState,
  type HubRebootState,
} from './hubReboot'
export { asyncStorageKeys, getKeysOf, keychainKeys, storeQueryKeys } from './keys'
export { getStoredText } from './storedText'
export { useChangeStored, useStored, type Stored } from './stored'
export { storedIds, useSetStoredIds, useStoredIds } from './storedIds'
