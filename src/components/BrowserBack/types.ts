import type { NavigationContainerRef } from '@react-navigation/native'

/** Follows the app's screens. The app's root calls it. */
export type UseBrowserBack = (container: NavigationContainerRef<ReactNavigation.RootParamList>) => void

/** The back button calls `onBack` while the layer is open. Without `onBack` the layer stays. */
export type UseBackLayer = (isOpen: boolean, onBack?: () => void) => void
