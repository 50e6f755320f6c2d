import { useQuery } from '@tanstack/react-query'
import { wallet } from '../bridges/wallet'
import { createNativeSubscription } from './nativeSubscription'
import { client } from './queryClient'
import { asyncStorageKeys, keyValueStore, storeQueryKeys } from './storage'

const added = createNativeSubscription(wallet.onPassAdded)
const failed = createNativeSubscription(wallet.onError)
const closed = createNativeSubscription(wallet.onClosed)
const presented = createNativeSubscription(wallet.onPresented)

/** Access passes in an iPhone's wallet. */
export const WalletPassBridge = {
  /** The registered listeners are told what became of it. */
  addPass: wallet.addPass,
  findPassUrl: wallet.findPassUrl,
  registerListeners: (
    onPassAdded: Parameters<typeof added.replace>[0],
    onError: Parameters<typeof failed.replace>[0],
    onClosed: Parameters<typeof closed.replace>[0],
  ) => {
    added.replace(onPassAdded)
    failed.replace(onError)
    closed.replace(onClosed)
  },
  removeListeners: () => {
    added.remove()
    failed.remove()
    closed.remove()
  },
  registerPresentedListener: presented.replace,
  removePresentedListener: presented.remove,
}

const findPassUrlQueryKey = ['AppleWalletModule', 'findPassUrl']
export const passUrlQueryKey = storeQueryKeys.detail('appleWalletPassUrl')

/** The stored address opens the pass of one unit. */
export async function forgetPassUrl() {
  await keyValueStore.removeItem(asyncStorageKeys.appleWalletPassUrl)
  for (const queryKey of [passUrlQueryKey, findPassUrlQueryKey]) void client.resetQueries({ queryKey })
}

/** The address of the app's pass, null when the wallet holds none. */
export const useFindPassUrl = ({ enabled }: { enabled: boolean }) =>
  useQuery({
    queryKey: findPassUrlQueryKey,
    queryFn: async () => (await wallet.findPassUrl()) ?? null,
    enabled,
    networkMode: 'always',
  })
