import { afterInteractions, outOfReach, rememberFocus } from '@habitra/utils'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useInsertionEffect, useRef, type PropsWithChildren } from 'react'
import { View } from 'react-native'
import { blurPage, focusPage } from './pageFocus'

/**
 * Gives a screen the focus when it opens, keeps the keyboard out while another lies above, and leads it back to its place
 * afterwards.
 */
export function ScreenFrame({ children }: PropsWithChildren) {
  const isOnTop = useIsFocused()
  const frame = useFocusOnTop(isOnTop)
  return (
    <View ref={frame} {...(isOnTop ? undefined : outOfReach)} style={{ flex: 1 }}>
      {children}
    </View>
  )
}

function useFocusOnTop(isOnTop: boolean) {
  const frame = useRef<View>(null)
  const tabBar = useRef<Element>(undefined)
  const giveBack = useRef<() => void>(undefined)
  useInsertionEffect(() => {
    if (isOnTop) return
    tabBar.current = document.activeElement?.closest('nav') ?? undefined
    giveBack.current = rememberFocus()
  }, [isOnTop])
  useEffect(() => {
    if (!isOnTop) return
    blurPage()
    // The tab bar's button that led away from a tab is no place on it.
    const wasHere = !tabBar.current || (frame.current instanceof Node && frame.current.contains(tabBar.current))
    if (wasHere) giveBack.current?.()
    return afterInteractions(focusPage)
  }, [isOnTop])
  return frame
}
