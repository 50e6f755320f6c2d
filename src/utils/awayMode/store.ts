import { asyncStorageKeys, concurrentAsyncStorage, storeQueryKeys, type Stored } from '../storage'
import type { AwayModeMap } from './record'

export const awayModeAsyncStorageKey = asyncStorageKeys.awayMode
export const awayModeQueryKey = storeQueryKeys.detail('awayMode')

/** The away mode of every unit that was set up on this phone; null when none was. */
export const storedAwayMode: Stored<AwayModeMap | null> = {
  name: 'awayMode',
  store: concurrentAsyncStorage<AwayModeMap | null>({
    key: awayModeAsyncStorageKey,
    schema: async () => (await import('./schema')).awayModeSchema,
    default: null,
  }),
}
