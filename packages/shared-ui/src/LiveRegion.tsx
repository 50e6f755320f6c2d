import type { ReactNode } from 'react'
import { Platform, View, type ViewProps } from 'react-native'
import { useTelling } from './useTelling'

interface LiveRegionProps extends ViewProps {
  /** What stands in it, for iPhones: their screen reader follows no regions and has to be told. Only a text is. */
  text: ReactNode
}

/**
 * Screen readers tell what changes in it. An Android phone leaves out views that only lay out, and a live region with
 * them, unless they are kept.
 */
export function LiveRegion({ text, 'aria-live': live = 'polite', ...props }: LiveRegionProps) {
  useTelling(text, { isOn: Platform.OS === 'ios' && live !== 'off' })
  return <View aria-live={live} collapsable={false} {...props} />
}
