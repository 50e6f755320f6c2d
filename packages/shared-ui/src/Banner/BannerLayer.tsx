import { useBrowserListener, useKeyboardMoves, useTakesPresses } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { useEffect, useEffectEvent, useRef, type PropsWithChildren, type RefObject } from 'react'
import { Platform, type View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { OverScreens } from '../OverScreens'

export interface BannerLayerProps extends PropsWithChildren {
  /** The edge at which banners appear. */
  placement?: 'bottom' | 'top'
  insets?: { top: number; left: number; right: number; bottom: number }
  isShown: boolean
}

/** Brings a banner in from the window's edge, over everything before it. */
export function BannerLayer({ placement = 'bottom', insets, isShown, children }: BannerLayerProps) {
  const { spacing } = useTheme()
  const progress = useSharedValue(0)
  useEffect(() => {
    progress.set(withSpring(isShown ? 1 : 0, { overshootClamping: true }))
  }, [progress, isShown])

  const inward = placement === 'bottom' ? -1 : 1
  const distance = insets?.[placement] || 16
  const ref = useRef<View>(null)
  const room = useSharedValue(0)
  const keepClear = () => {
    if (isShown && placement === 'bottom') room.set(findRoom(ref.current, distance, room.get()))
  }
  const startClear = useEffectEvent(keepClear)
  useEffect(() => startClear(), [isShown, children])
  useKeyboardMoves(keepClear)
  useFocusBeforehand(ref, isShown)
  const takesPresses = useTakesPresses(isShown)
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: inward * (progress.get() * (distance + room.get() + 128) - 128) }],
  }))
  return (
    <OverScreens visible={isShown}>
      <Animated.View
        ref={ref}
        // Not in the style: in one that is animated the browser knows no "box-none".
        pointerEvents={takesPresses ? 'box-none' : 'none'}
        aria-live={Platform.OS === 'web' ? 'polite' : undefined}
        style={[
          {
            position: 'absolute',
            left: 0,
            width: '100%',
            zIndex: 9,
            paddingHorizontal: spacing.md,
            alignItems: 'center',
            justifyContent: 'center',
          },
          { [placement]: 0 },
          slide,
        ]}
      >
        {children}
      </Animated.View>
    </OverScreens>
  )
}

/** The banner's buttons go with it: the keyboard goes back to where it was before it came to them. */
function useFocusBeforehand(layer: RefObject<unknown>, isShown: boolean) {
  const before = useRef<EventTarget>(null)
  useBrowserListener(
    () => document,
    'focusin',
    ({ target, relatedTarget }) => {
      if (!isWithin(layer.current, target)) before.current = null
      else if (!isWithin(layer.current, relatedTarget)) before.current = relatedTarget
    },
  )
  useEffect(() => {
    // Only a browser has told of one.
    const control = before.current
    if (isShown || !control) return
    before.current = null
    if (control instanceof HTMLElement && document.activeElement === document.body)
      control.focus({ preventScroll: true })
  }, [isShown])
}

const isWithin = (layer: unknown, target: EventTarget | null) =>
  layer instanceof Node && target instanceof Node && layer.contains(target)

/** In the browser: how much higher a banner stands so that whoever uses the keyboard goes on seeing where they are. */
function findRoom(layer: unknown, distance: number, current: number) {
  if (Platform.OS !== 'web' || !(layer instanceof HTMLElement)) return 0
  const control = document.activeElement
  if (layer.contains(control)) return current
  if (!control?.matches(':focus-visible')) return 0
  const { top, bottom } = control.getBoundingClientRect()
  const lowest = window.innerHeight - distance
  const isCovered = bottom > lowest - layer.offsetHeight && top < lowest
  const room = lowest - top + 8
  // Not above what fills the screen.
  return isCovered && room + layer.offsetHeight < lowest ? room : 0
}
