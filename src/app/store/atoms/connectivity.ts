import { atom } from 'jotai'

/** What the phone says of its network; null while it hasn't said anything. */
export const onlineAtom = atom<boolean | null>(null)
onlineAtom.debugLabel = 'onlineAtom'

/** A developer's switch that takes the app offline; null until the stored switch was read. */
export const devOfflineAtom = atom<boolean | null>(null)
devOfflineAtom.debugLabel = 'devOfflineAtom'

/** Whether the app counts as online; null while that isn't known. */
export const combinedAtom = atom((get) => {
  const devOffline = get(devOfflineAtom)
  return devOffline === null ? null : !devOffline && get(onlineAtom)
})
combinedAtom.debugLabel = 'combinedAtom'

/** Whether the app is online as residents are told. */
export const settledOnlineAtom = atom(true)
settledOnlineAtom.debugLabel = 'settledOnlineAtom'
