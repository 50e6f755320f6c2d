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
  useFocusOnTop(isOnTop)
  return (
    <View {...(isOnTop ? undefined : outOfReach)} style={{ flex: 1 }}>
      {children}
    </View>
  )
}

function useFocusOnTop(isOnTop: boolean) {
  const giveBack = useRef<() => void>(undefined)
  useInsertionEffect(() => {
    if (!isOnTop) giveBack.current = rememberFocus()
  }, [isOnTop])
  useEffect(() => {
    if (!isOnTop) return
    blurPage()
    giveBack.current?.()
    return afterInteractions(focusPage)
  }, [isOnTop])
}
