import { areCodesWaiting } from '../../app/store/atoms/twoFactor'
import { client } from '../queryClient'
import {
  asyncStorageKeys,
  getAsyncStorageBooleanFactory,
  getKeysOf,
  getStoredText,
  keyValueStore,
  useAsyncStorageBooleanQuery,
} from '../storage'

const flag = getKeysOf('tfaEnabled')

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

/** From the sending of an enrolment until its recovery codes are on screen: a reload or a lost answer takes them away. */
export const setRecoveryCodesDue = (areDue: boolean) =>
  keyValueStore.setItem(asyncStorageKeys.tfaRecoveryCodesDue, JSON.stringify(areDue))

const areRecoveryCodesDue = getAsyncStorageBooleanFactory(asyncStorageKeys.tfaRecoveryCodesDue, false)

/** Whether two-factor authentication went on without its recovery codes. Says so once. */
export async function noticeLostRecoveryCodes() {
  const areLost = !areCodesWaiting() && (await getTfaEnabled()) && (await areRecoveryCodesDue())
  if (areLost) await setRecoveryCodesDue(false)
  return areLost
}
