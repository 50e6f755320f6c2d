import { atom } from 'jotai'

/** Every flag with the value that holds until the service answers; a number or a text is as good as a boolean. */
export const defaultFlags = { example_feature: false }

export type FeatureFlags = typeof defaultFlags

export const featureFlagsAtom = atom({ loaded: false, flags: defaultFlags })
featureFlagsAtom.debugLabel = 'featureFlagsAtom'
