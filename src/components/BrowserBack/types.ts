import type { NavigationContainerRef } from '@react-navigation/native'

/** Follows the app's screens. The app's root calls it. */
export type UseBrowserBack = (container: NavigationContainerRef<ReactNavigation.RootParamList>) => void

/** Has the back button end what lies over the screens. Without `onBack` the layer stays. */
export type UseBackLayer = (isOpen: boolean, onBack?: () => void) => void
