import { dimensionQueries } from '@habitra/hooks'
import { rememberFocus } from '@habitra/utils'
import { useEffect, useEffectEvent, useRef } from 'react'
import { useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { ToastBase, type ToastBaseProps } from './ToastBase'

export interface ToastProps extends Omit<ToastBaseProps, 'animateOut' | 'closeLabel' | 'onLayout'> {
  id: number
  /** Milliseconds; 5000 when absent. */
  clearAfter?: number
  /** Called once the toast has left. */
  onClose: (id: number) => void
  style?: StyleProp<ViewStyle>
}

/** A notice that slides in from the left, and out again after a while or when it is closed. */
export function Toast({ id, clearAfter = 5000, onClose, style, ...toast }: ToastProps) {
  const window = useWindowDimensions()
  const width = dimensionQueries.isSmall(window) ? window.width - 32 : 434
  const hidden = dimensionQueries.isSmall(window) ? -window.width : -width
  const { place, leave } = useSlide(() => onClose(id))

  const leaveInTime = useEffectEvent(leave)
  useEffect(() => {
    const timer = setTimeout(() => leaveInTime(), clearAfter)
    return () => clearTimeout(timer)
  }, [id, clearAfter])

  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: hidden + place.get() * (16 - hidden) }] }))
  const close = useFocusBeforehand(leave)
  return (
    <Animated.View style={[{ width, marginBottom: 16 }, slide, style]}>
      <ToastBase {...toast} animateOut={close} />
    </Animated.View>
  )
}

/** From 0, outside, to 1. Told to leave a second time, it is gone at once. */
function useSlide(onLeft: () => void) {
  const place = useSharedValue(0)
  const isLeaving = useRef(false)
  useEffect(() => {
    place.set(withSpring(1, { overshootClamping: true }))
  }, [place])
  const leave = () => {
    if (isLeaving.current) return onLeft()
    isLeaving.current = true
    place.set(
      withSpring(0, { overshootClamping: true }, (finished) => {
        if (finished) scheduleOnRN(onLeft)
      }),
    )
  }
  return { place, leave }
}

/** The close button goes with its toast: the keyboard goes back to where it was when the toast came. */
function useFocusBeforehand(close: () => void) {
  const giveBack = useRef<() => void>(undefined)
  const wasClosed = useRef(false)
  useEffect(() => {
    giveBack.current = rememberFocus()
    return () => {
      if (wasClosed.current) giveBack.current?.()
    }
  }, [])
  return () => {
    wasClosed.current = true
    close()
  }
}
