import { outOfReach, rememberFocus } from '@habitra/utils'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useInsertionEffect, useRef, type PropsWithChildren } from 'react'
import { View } from 'react-native'

/** Keeps the keyboard out of a screen that lies below another, and gives it the focus back when it is on top again. */
export function ScreenFrame({ children }: PropsWithChildren) {
  const isOnTop = useIsFocused()
  useFocusReturn(isOnTop)
  return (
    <View {...(isOnTop ? undefined : outOfReach)} style={{ flex: 1 }}>
      {children}
    </View>
  )
}

function useFocusReturn(isOnTop: boolean) {
  const giveBack = useRef<() => void>(undefined)
  useInsertionEffect(() => {
    if (!isOnTop) giveBack.current = rememberFocus()
  }, [isOnTop])
  useEffect(() => {
    if (isOnTop) giveBack.current?.()
  }, [isOnTop])
}
