import { moveFocusOn } from '@habitra/utils'
import { useEffect, useRef } from 'react'
import type { View } from 'react-native'

/**
 * A press may disable its own button or bring others in its place: the keyboard then goes on from their area, `at` one of its
 * buttons, or at the last.
 */
export function useKeptFocus(at = -1) {
  const area = useRef<View>(null)
  const wasPressed = useRef(false)
  useEffect(() => {
    if (wasPressed.current) moveFocusOn(area.current, { at })
    wasPressed.current = false
  })
  const notePress = () => {
    wasPressed.current = true
  }
  return { area, notePress }
}
