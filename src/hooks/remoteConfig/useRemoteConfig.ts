import { getDefaultStore } from 'jotai'
import { useEffect } from 'react'
import { defaultFlags, featureFlagsAtom, type FeatureFlags } from '../../app/store/atoms/featureFlags'
import { remoteConfig } from '../../bridges/remoteConfig'

const store = getDefaultStore()

export const flagNames = Object.keys(defaultFlags) as (keyof FeatureFlags)[]

/** Reads the flags once in a run. */
export function useRemoteConfig() {
  useEffect(() => {
    if (!store.get(featureFlagsAtom).loaded) void loadFlags()
  }, [])
}

async function loadFlags() {
  try {
    await remoteConfig.setDefaults(defaultFlags)
    await remoteConfig.fetchAndActivate()
  } catch (error) {
    console.error(`Error fetching remote config values: ${error}`)
  }
  // Also after a failure: an earlier run may have brought values.
  const remote = remoteConfig.getAll()
  const known = flagNames.filter((name) => name in remote).map((name) => [name, readFlag(name)])
  store.set(featureFlagsAtom, ({ flags }) => ({ loaded: true, flags: { ...flags, ...Object.fromEntries(known) } }))
}

function readFlag(name: keyof FeatureFlags) {
  const value = remoteConfig.getValue(name)
  const byDefault: unknown = defaultFlags[name]
  if (typeof byDefault === 'boolean') return value.asBoolean()
  return typeof byDefault === 'number' ? value.asNumber() : value.asString()
}
