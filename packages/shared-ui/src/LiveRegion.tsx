import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react'
import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native'

interface LiveRegionProps extends ViewProps {
  /** What stands in it, for iPhones: their screen reader follows no regions and has to be told. Only a text is. */
  text: ReactNode
}

/**
 * Screen readers tell what changes in it. An Android phone leaves out views that only lay out, and a live region with
 * them, unless they are kept.
 */
export function LiveRegion({ text, 'aria-live': live = 'polite', ...props }: LiveRegionProps) {
  const isDrawn = useRef(false)
  const tell = useEffectEvent(() => {
    if (Platform.OS !== 'ios' || live === 'off' || !isDrawn.current || !text || typeof text !== 'string') return
    // Several fields of a form may have something to say at once.
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
  })
  useEffect(() => {
    tell()
    isDrawn.current = true
  }, [text])
  return <View aria-live={live} collapsable={false} {...props} />
}
