import { atom } from 'jotai'

/** How high what stands at the foot of the window is, such as the tab bar: banners show above the highest of them. */
export const footHeightsAtom = atom<readonly number[]>([])
footHeightsAtom.debugLabel = 'footHeightsAtom'
