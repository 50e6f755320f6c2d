import { client } from '../queryClient'
import {
  asyncStorageKeys,
  getAsyncStorageBooleanFactory,
  getStoredText,
  keyValueStore,
  storeQueryKeys,
  useAsyncStorageBooleanQuery,
} from '../storage'

const flag = { queryKey: storeQueryKeys.detail('tfaEnabled'), asyncStorageKey: asyncStorageKeys.tfaEnabled }

export const getTfaEnabled = getAsyncStorageBooleanFactory(flag.asyncStorageKey, false)

/** Follows the flag, whenever and by whatever answer it changes. */
export const useTfaEnabled = () => useAsyncStorageBooleanQuery(flag)

export async function setTfaEnabled(enabled: boolean) {
  await keyValueStore.setItem(flag.asyncStorageKey, JSON.stringify(enabled))
  void client.invalidateQueries({ queryKey: flag.queryKey })
}

/** Whether to offer two-factor authentication: not if it is on, or the resident has dismissed the dialog for good. */
export const showTfaDialog = async () =>
  !(await getTfaEnabled()) && !(await getStoredText(asyncStorageKeys.hideTfaDialog))

export const setHideTfaDialog = () => keyValueStore.setItem(asyncStorageKeys.hideTfaDialog, 'true')
