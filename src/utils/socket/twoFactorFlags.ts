import { asyncStorageKeys, getAsyncStorageBooleanFactory, getStoredText, keyValueStore } from '../storage'

export const getTfaEnabled = getAsyncStorageBooleanFactory(asyncStorageKeys.tfaEnabled, false)

export const setTfaEnabled = (enabled: boolean) =>
  keyValueStore.setItem(asyncStorageKeys.tfaEnabled, JSON.stringify(enabled))

/** Whether to offer two-factor authentication: not if it is on, or the resident has dismissed the dialog for good. */
export const showTfaDialog = async () =>
  !(await getTfaEnabled()) && !(await getStoredText(asyncStorageKeys.hideTfaDialog))

export const setHideTfaDialog = () => keyValueStore.setItem(asyncStorageKeys.hideTfaDialog, 'true')
