import { getPhoneSystem } from '@habitra/utils'
import { useIsMutating, useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { Platform } from 'react-native'
import { hardlyChanging } from '../utils/queryClient'
import { settings } from '../utils/settings'
import {
  asyncStorageKeys,
  getKeysOf,
  keyValueStore,
  useAsyncStorageBooleanMutation,
  useAsyncStorageBooleanQuery,
} from '../utils/storage'
import { useUnitId } from '../utils/units'
import { passUrlQueryKey } from '../utils/wallet'
import { getProvisioningPermissions, provisionWalletPass } from '../utils/walletProvisioning'
import { useHasInAppProvisioning } from './persona'
import { useUnitAccessQuery } from './unitAccess'

/** The first iPhones whose wallet takes a pass from an app. */
const FIRST_VERSION = 16

export const getProvisioningPermissionsQueryKey = (unitId: number | undefined) =>
  ['provisioning_permissions', unitId] as const

function useSupportsAppleWallet() {
  const unitId = useUnitId()
  const version = getPhoneSystem() === 'ios' ? parseInt(String(Platform.Version), 10) : 0
  const isOffered = useHasInAppProvisioning() && version >= FIRST_VERSION
  const { data } = useQuery({
    queryKey: getProvisioningPermissionsQueryKey(unitId),
    queryFn: ({ signal }) => getProvisioningPermissions(unitId, { signal }),
    enabled: Boolean(unitId) && isOffered,
    ...hardlyChanging,
  })
  return isOffered && data?.provisioning_possible === true
}

/** Whether the wallet holds the resident's pass for the unit; undefined where none is offered. */
function useHasWalletPass() {
  const { data } = useUnitAccessQuery({ select: ({ user }) => user?.provisioned_passes?.apple_phone })
  return useSupportsAppleWallet() ? data : undefined
}

export const useLockCanAddAppleWalletPass = () => useHasWalletPass() === false
export const useLockCanViewAppleWalletPass = () => useHasWalletPass() === true

interface Provisioning {
  unitId: number | undefined
  bypassDeviceValidation?: boolean
}

const provisioning = { mutationKey: ['provision-wallet-pass'] }

/** The caller reports a failure. */
export const useProvisionWalletPass = () =>
  useMutation({
    ...provisioning,
    mutationFn: async ({ unitId, bypassDeviceValidation = false }: Provisioning) => {
      if (!unitId) throw new Error('Tried to provision wallet pass without unitId parameter')
      const code = bypassDeviceValidation ? settings.walletDeveloperCode : undefined
      return provisionWalletPass(unitId, code ? { code } : {})
    },
  })

/** Whether a pass is being made, also for a screen that the resident has left since. */
export const useIsWalletPassAwaited = () => useIsMutating(provisioning) > 0

const devMode = getKeysOf('devModeAppleWallet')

/** The developers' switch by which the platform makes a pass for any phone. */
export const useDevModeAppleWallet = () => useAsyncStorageBooleanQuery(devMode)
export const useSetDevModeAppleWallet = () => useAsyncStorageBooleanMutation(devMode)

/** The address that opens the pass in the wallet, null while none is stored. */
export const useAppleWalletPassUrl = () =>
  useQuery({ queryKey: passUrlQueryKey, queryFn: fetchAppleWalletPassUrl, networkMode: 'always' })

async function fetchAppleWalletPassUrl() {
  try {
    return (await keyValueStore.getItem(asyncStorageKeys.appleWalletPassUrl)) || null
  } catch (error) {
    throw new Error(`Failed to fetch Apple Wallet pass URL: ${String(error)}`, { cause: error })
  }
}

export function useSetAppleWalletPassUrl() {
  const client = useQueryClient()
  return useMutation({
    mutationFn: (url: string) => keyValueStore.setItem(asyncStorageKeys.appleWalletPassUrl, url),
    onSuccess: () => client.invalidateQueries({ queryKey: passUrlQueryKey }),
    networkMode: 'always',
  })
}
