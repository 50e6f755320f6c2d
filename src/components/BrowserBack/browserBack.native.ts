import type { UseBackLayer, UseBrowserBack } from './types'

/** A phone tells the toolkit of its back button by itself. */
export const useBrowserBack: UseBrowserBack = () => undefined

export const useBackLayer: UseBackLayer = () => undefined
