import { getPhoneSystem } from '@habitra/utils'
import { interpolate, type SharedValue } from 'react-native-reanimated'

const isIos = getPhoneSystem() === 'ios'

/** How far a screen scrolls until its header has its collapsed look. */
export const maxScrollValuePx = isIos ? 52 : 100

/** How far until the big title is gone. */
export const bigHeaderMaxScrollValuePx = isIos ? 30 : 60

/** Goes from `start` to `end` while the screen scrolls by `distance`, and stays there. */
export function collapse(scroll: SharedValue<number>, distance: number, start: number, end: number) {
  'worklet'
  return interpolate(scroll.get(), [0, distance], [start, end], 'clamp')
}

/** The same, slow at first. */
export function collapseEased(scroll: SharedValue<number>, distance: number) {
  'worklet'
  return collapse(scroll, distance, 0, 1) ** 3
}

/** Of the small title and the icon in its place, which come as the big title goes. */
export function smallTitleOpacity(scroll: SharedValue<number>) {
  'worklet'
  return interpolate(collapseEased(scroll, maxScrollValuePx), [0, 0.3, 1], [0, 1, 1])
}
