import { keyValueStore } from '../../bridges/keyValueStore'

/** For flags and the like: null when there is none, and when the phone doesn't give it out. */
export const getStoredText = (key: string) => keyValueStore.getItem(key).catch(() => null)
