import { rememberFocus } from '@habitra/utils'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useInsertionEffect, useRef, type PropsWithChildren } from 'react'
import { View } from 'react-native'

/** Below another screen the keyboard reaches nothing, though it may show through; back on top it goes on where it was. */
export function ScreenFrame({ children }: PropsWithChildren) {
  const isOnTop = useIsFocused()
  useFocusReturn(isOnTop)
  return (
    <View {...(isOnTop ? undefined : outOfReach)} style={{ flex: 1 }}>
      {children}
    </View>
  )
}

/** The toolkit's types know only phones. */
const outOfReach: object = { inert: true }

function useFocusReturn(isOnTop: boolean) {
  const giveBack = useRef<() => void>(undefined)
  useInsertionEffect(() => {
    if (!isOnTop) giveBack.current = rememberFocus()
  }, [isOnTop])
  useEffect(() => {
    if (isOnTop) giveBack.current?.()
  }, [isOnTop])
}
