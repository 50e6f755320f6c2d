import { FullWindowOverlay } from 'react-native-screens'
import type { OverScreensComponent } from './types'

/**
 * An iPhone lays the screens that open as cards over the whole app. Only what comes into the window after such a card is
 * above it, so this comes with its content and goes with it.
 */
export const OverScreens: OverScreensComponent = ({ visible, children }) =>
  visible && <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
