import { useWebEvent } from '@habitra/hooks'
import { useRef, type ReactNode } from 'react'
import { Platform, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { createSwipe, settle, type Turning } from './createSwipe'

interface CarouselProps {
  /** An empty one keeps its place. */
  pages: ReactNode[]
  /** Gets the page that is in view or coming up; the one before only when it has arrived. */
  onPageChange: (page: number) => void
  /** What a screen reader calls the whole. */
  'aria-label': string
  style?: StyleProp<ViewStyle>
}

/** Pages to swipe through, each as wide as the window; after the last comes the first. */
export function Carousel({ pages, onPageChange, style, ...props }: CarouselProps) {
  const { width } = useWindowDimensions()
  const count = pages.length
  const progress = useSharedValue(0)
  const goal = useSharedValue(0)
  const turning = { progress, goal }

  useAnimatedReaction(
    () => toPage(Math.ceil(progress.get() - ROUNDING_ERROR), count),
    (page, previous) => {
      if (previous !== null && page !== previous) scheduleOnRN(onPageChange, page)
    },
  )

  const frame = useRef<View>(null)
  useWebEvent(frame, 'keydown', ({ key, target, currentTarget }) => {
    if (target === currentTarget) turnPage(turning, key)
  })

  return (
    <View
      ref={frame}
      testID="carousel"
      role="group"
      // An Android phone's screen reader would take it for one element, and pass over what stands on the pages.
      tabIndex={Platform.OS === 'web' ? 0 : undefined}
      {...props}
      {...createSwipe(turning, width).panHandlers}
      style={[styles.frame, swipeable, style]}
    >
      {pages.map(
        (page, index) =>
          page && (
            <Page key={index} index={index} count={count} turning={turning} width={width}>
              {page}
            </Page>
          ),
      )}
    </View>
  )
}

const ROUNDING_ERROR = 0.001

/** The arrow keys do what a swipe does. */
function turnPage(turning: Turning, key: string) {
  if (key === 'ArrowRight') settle(turning, turning.goal.get() + 1)
  if (key === 'ArrowLeft') settle(turning, turning.goal.get() - 1)
}

function toPage(progress: number, count: number) {
  'worklet'
  return ((progress % count) + count) % count
}

/** Where a page comes round again next to `progress`: half of the pages wait on each side. */
function nearest(index: number, progress: number, count: number) {
  'worklet'
  return progress + toPage(index - progress + count / 2, count) - count / 2
}

interface PageProps {
  index: number
  count: number
  turning: Turning
  width: number
  children: ReactNode
}

function Page({ index, count, turning, width, children }: PageProps) {
  const { progress } = turning
  const place = useAnimatedStyle(() => {
    const distance = nearest(index, progress.get(), count) - progress.get()
    return { transform: [{ translateX: distance * width }] }
  })
  // The keyboard reaches the links of every page: the page follows.
  const show = () => settle(turning, nearest(index, Math.round(progress.get()), count))
  return (
    <Animated.View onFocus={show} style={[StyleSheet.absoluteFill, styles.page, place]}>
      {children}
    </Animated.View>
  )
}

/** A browser that also scrolls by the finger tells of its way late, and of the last swipe's end during the next one. */
const swipeable = { touchAction: 'pan-y' } as ViewStyle

const styles = StyleSheet.create({
  // The frame fills the window, and its pages fill the frame: the keyboard's ring shows inside and above them only.
  frame: { flex: 1, overflow: 'hidden', userSelect: 'none', outlineOffset: -4 },
  page: { zIndex: -1 },
})
