import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { orientation } from '../../bridges/orientation'

/** How many screens ask for it: one that opens above another does so before that one has lost the front. */
let wide = 0

/** Turns the phone's picture on its side while the screen is in front. What opens above it is read upright. */
export function useLandscape() {
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    wide += 1
    orientation.lock('landscape')
    return () => {
      wide -= 1
      if (wide === 0) orientation.lock('portrait')
    }
  }, [isFocused])
}
