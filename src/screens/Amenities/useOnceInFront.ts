import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

/** Acts when something has come true, once the screen is in front: not when the resident has left it meanwhile. */
export function useOnceInFront(isTrue: boolean, act: () => void) {
  const isDue = useIsFocused() && isTrue
  const actNow = useEffectEvent(act)
  useEffect(() => {
    if (isDue) actNow()
  }, [isDue])
}
