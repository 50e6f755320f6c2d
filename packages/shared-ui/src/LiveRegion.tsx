import { View, type ViewProps } from 'react-native'

/**
 * Screen readers tell what changes in it. An Android phone leaves out views that only lay out, and a live region with
 * them, unless they are kept.
 */
export const LiveRegion = (props: ViewProps) => <View aria-live="polite" collapsable={false} {...props} />
