import { moveFocusOn } from '@habitra/utils'
import { useEffect, useRef } from 'react'
import type { View } from 'react-native'

/** A press may disable its own button or bring others in its place: the keyboard then goes on from their area. */
export function useKeptFocus() {
  const area = useRef<View>(null)
  const goesOnAt = useRef<number>(undefined)
  useEffect(() => {
    if (goesOnAt.current !== undefined) moveFocusOn(area.current, { at: goesOnAt.current })
    goesOnAt.current = undefined
  })
  const notePress = (at = -1) => {
    goesOnAt.current = at
  }
  return { area, notePress }
}
