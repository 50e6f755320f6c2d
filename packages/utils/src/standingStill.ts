import { Platform } from 'react-native'

/**
 * For a list that fits and leaves scrolling to the page around it. One that a browser isn't to scroll would keep the finger
 * from that page, too.
 */
export const standingStill = { scrollEnabled: Platform.OS === 'web' }
