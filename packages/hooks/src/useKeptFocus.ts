import { moveFocusOn } from '@habitra/utils'
import { useEffect, useRef } from 'react'
import type { View } from 'react-native'

/**
 * A press may disable its own button or bring others in its place: the keyboard then goes on from their area. Once that is
 * drawn, `getPlace` tells at which of its buttons; without it, at the last.
 */
export function useKeptFocus() {
  const area = useRef<View>(null)
  const findPlace = useRef<() => number>(undefined)
  useEffect(() => {
    if (findPlace.current) moveFocusOn(area.current, { at: findPlace.current() })
    findPlace.current = undefined
  })
  const notePress = (getPlace = () => -1) => {
    findPlace.current = getPlace
  }
  return { area, notePress }
}
