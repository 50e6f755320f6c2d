/*
 * Merges the feature flags of the service, read from an atom, with the overrides that a developer
 * has stored on the phone. The overrides go through the query cache: a query reads them from
 * storage, and the mutation writes them there and then into the cache, so every reader sees the
 * change at once.
 */
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useAtomValue } from 'jotai'
import { featureFlagsAtom, type FeatureFlags } from '../../../app/store/atoms/featureFlags'
import { flagNames } from '../../../hooks/remoteConfig'
import { useMessageBanner } from '../../../utils/banners'
import { asyncStorageKeys, keyValueStore } from '../../../utils/storage'
import { common } from '../../../utils/strings'

/** What the debug menu has set; it wins over the service. */
export type FeatureFlagOverrides = Partial<FeatureFlags>

const queryKey = ['debug-feature-flags']
/**
 * One shared object, so that readers without overrides get the same reference at each render.
 */
const noOverrides: FeatureFlagOverrides = {}

export function useFeatureFlags() {
  const { loaded, flags: remoteFlags } = useAtomValue(featureFlagsAtom)
  const { data: debugOverrides = noOverrides, isSuccess } = useDebugFeatureFlagsQuery()
  // Loaded waits for both sources; before that the flags may still change. The later spread wins.
  return { loaded: loaded && isSuccess, flags: { ...remoteFlags, ...debugOverrides }, remoteFlags, debugOverrides }
}

/**
 * It reads from the phone, so it must not pause without a network, as queries do by default.
 */
export const useDebugFeatureFlagsQuery = () => useQuery({ queryKey, queryFn: readOverrides, networkMode: 'always' })

async function readOverrides(): Promise<FeatureFlagOverrides> {
  try {
    const text = await keyValueStore.getItem(asyncStorageKeys.debugFeatureFlags)
    const stored: unknown = JSON.parse(text ?? '{}')
    // A stored "null" parses to null, hence the fallback. Names that the app does not know are
    // dropped.
    return Object.fromEntries(
      Object.entries(stored ?? {}).filter(([name]) => flagNames.some((known) => known === name)),
    )
  } catch {
    // An error here would keep isSuccess false, and with it the flags unloaded.
    return noOverrides // A developer's setting: the menu shows that there is none.
  }
}

/** Replaces all overrides. A banner tells how it went. */
export function useSetDebugFeatureFlagsMutation() {
  const client = useQueryClient()
  const showMessage = useMessageBanner()
  return useMutation({
    mutationFn: (overrides: FeatureFlagOverrides) =>
      keyValueStore.setItem(asyncStorageKeys.debugFeatureFlags, JSON.stringify(overrides)),
    onSuccess: (_stored, overrides) => {
      client.setQueryData(queryKey, overrides)
      showMessage({ color: 'success', text: common.localeStrings.debug_feature_flags_save_success })
    },
    onError: (error) => {
      console.error(error)
      showMessage({ color: 'error', text: common.localeStrings.debug_feature_flags_save_error })
    },
  })
}
