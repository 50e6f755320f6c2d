import { useLatest, useWebEvent } from '@habitra/hooks'
import { useEffect, useRef, type RefObject } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'

/** Milliseconds without a movement. The browser's toolkit reports the last one 100 ms late. */
const restTime = 150

/**
 * Tells where a list has come to rest after somebody moved it. No toolkit says so on all sides, and none tells such a
 * movement from one that the app has ordered: `scrollTo` is for those.
 */
export function useScrollRest(list: RefObject<ScrollView | null>, onRest: (y: number) => void) {
  const movement = useRef({ isHeld: false, isByHand: false, hasMoved: false, y: 0 })
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  // What else has changed by the time of the rest counts.
  const latest = useLatest(onRest)

  const waitForRest = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      const { isHeld, hasMoved, y } = movement.current
      if (isHeld || !hasMoved) return
      movement.current.hasMoved = false
      latest.current(y)
    }, restTime)
  }
  const take = () => Object.assign(movement.current, { isHeld: true, isByHand: true })
  const release = () => {
    movement.current.isHeld = false
    waitForRest()
  }
  useWebEvent(list, 'touchstart', take)
  useWebEvent(list, 'touchend', release)
  useWebEvent(list, 'touchcancel', release)
  useWebEvent(list, 'wheel', () => {
    movement.current.isByHand = true
  })

  return {
    scrollTo: (y: number, animated: boolean) => {
      Object.assign(movement.current, { isByHand: false, hasMoved: false })
      list.current?.scrollTo({ y, animated })
    },
    scrollProps: {
      onScrollBeginDrag: take,
      onScrollEndDrag: release,
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        const { isByHand } = movement.current
        Object.assign(movement.current, { y: nativeEvent.contentOffset.y, hasMoved: isByHand })
        if (isByHand) waitForRest()
      },
    },
  }
}
