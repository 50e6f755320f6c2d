import { PanResponder } from 'react-native'
import { Easing, withTiming, type SharedValue } from 'react-native-reanimated'

/** Points that a finger moves before it counts as a swipe and no longer as a press. */
const SLACK = 8
/** Parts of a page, or points in a millisecond: either takes the page along. */
const FAR = 0.3
const FAST = 0.3

export interface Turning {
  /** In pages, with the fraction of a swipe. It goes on counting round after round. */
  progress: SharedValue<number>
  /** Where the pages come to rest: the next press counts from there, even before they have begun to move. */
  goal: SharedValue<number>
}

export function settle({ progress, goal }: Turning, page: number) {
  goal.set(page)
  progress.set(withTiming(page, { duration: 500, easing: Easing.out(Easing.cubic) }))
}

/** Turns one page at a time, after a finger or a mouse. */
export function createSwipe(turning: Turning, width: number) {
  const { progress } = turning
  let start = 0
  return PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > SLACK && Math.abs(dx) > Math.abs(dy),
    onPanResponderGrant: () => {
      start = Math.round(progress.get())
    },
    onPanResponderMove: (_event, { dx }) => progress.set(start - dx / width),
    onPanResponderRelease: (_event, { dx, vx }) => {
      const isMeant = Math.abs(dx / width) > FAR || Math.abs(vx) > FAST
      settle(turning, isMeant ? start - Math.sign(dx) : start)
    },
    onPanResponderTerminate: () => settle(turning, start),
  })
}
