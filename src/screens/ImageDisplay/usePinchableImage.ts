import { useEffect } from 'react'
import { Image, type LayoutChangeEvent } from 'react-native'
import { Gesture } from 'react-native-gesture-handler'
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { getOffsetLimits, getScale, maxPinch, minPinch, newValueWithLimits, noSize } from './limits'

const ZOOM_TIME = { duration: 300 }

/** All of it runs where the fingers are followed, without a way through the app's own thread. */
export function usePinchableImage(uri: string) {
  const viewSize = useSharedValue(noSize)
  const imageSize = useSharedValue(noSize)
  /** After the last gesture. `baseScale` follows it, after a double tap gradually. */
  const committedScale = useSharedValue(minPinch)
  const baseScale = useSharedValue(minPinch)
  const pinchScale = useSharedValue(1)
  const offsetX = useSharedValue(0)
  const offsetY = useSharedValue(0)
  const panX = useSharedValue(0)
  const panY = useSharedValue(0)

  useEffect(() => {
    // Without an answer the view's size stands in for the image's.
    Image.getSize(
      uri,
      (width, height) => imageSize.set({ width, height }),
      () => undefined,
    )
  }, [uri, imageSize])

  const commitOffset = (dx: number, dy: number) => {
    'worklet'
    // Of two fingers the pan may end before the pinch has committed its scale.
    const scale = getScale(baseScale.get(), pinchScale.get())
    const { x, y } = getOffsetLimits(scale, viewSize.get(), imageSize.get())
    offsetX.set(newValueWithLimits(offsetX.get() + dx, -x, x))
    offsetY.set(newValueWithLimits(offsetY.get() + dy, -y, y))
  }

  const pan = Gesture.Pan()
    .maxPointers(2)
    .minDistance(10)
    .averageTouches(true)
    .onUpdate(({ translationX, translationY }) => {
      panX.set(translationX)
      panY.set(translationY)
    })
    .onEnd(({ translationX, translationY }) => {
      commitOffset(translationX, translationY)
      panX.set(0)
      panY.set(0)
    })

  const pinch = Gesture.Pinch()
    .onUpdate(({ scale }) => pinchScale.set(scale))
    .onEnd(({ scale }) => {
      committedScale.set(getScale(committedScale.get(), scale))
      baseScale.set(committedScale.get())
      pinchScale.set(1)
      commitOffset(0, 0)
    })

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => {
      committedScale.set(committedScale.get() === minPinch ? maxPinch : minPinch)
      baseScale.set(withTiming(committedScale.get(), ZOOM_TIME))
      offsetX.set(withTiming(0, ZOOM_TIME))
      offsetY.set(withTiming(0, ZOOM_TIME))
    })

  const style = useAnimatedStyle(() => {
    // The values stand here, not in a function: it runs again only for those that it names itself.
    const scale = getScale(baseScale.get(), pinchScale.get())
    // The image moves as far as the finger, however large it is.
    const translateX = (offsetX.get() + panX.get()) / scale
    const translateY = (offsetY.get() + panY.get()) / scale
    return { transform: [{ scale }, { translateX }, { translateY }] }
  })

  return {
    // Two quick moves are no double tap: whichever of them begins ends the tap.
    gesture: Gesture.Race(doubleTap, Gesture.Simultaneous(pan, pinch)),
    style,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => viewSize.set(nativeEvent.layout),
  }
}
