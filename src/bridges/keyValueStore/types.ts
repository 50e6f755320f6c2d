/**
 * Small texts that outlive the app. Nothing secret goes here. Without room for them they last until the app ends, so that a
 * full phone keeps nobody from the home. Every operation rejects with the phone's error.
 */
export interface KeyValueStore {
  getItem: (key: string) => Promise<string | null>
  setItem: (key: string, text: string) => Promise<void>
  removeItem: (key: string) => Promise<void>
  multiSet: (entries: [key: string, text: string][]) => Promise<void>
  multiRemove: (keys: readonly string[]) => Promise<void>
  getAllKeys: () => Promise<readonly string[]>
}
