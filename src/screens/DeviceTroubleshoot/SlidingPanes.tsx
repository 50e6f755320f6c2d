import { useLayout } from '@habitra/hooks'
import { getRingRoom } from '@habitra/native-ui'
import { moveFocusOn, outOfReach } from '@habitra/utils'
import { useEffect, useRef, type ReactNode } from 'react'
import { View } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

interface SlidingPanesProps {
  /** Side by side, each as wide as the whole. An empty one keeps its place. */
  panes: ReactNode[]
  /** The one in view: the others are out of reach. */
  current: number
  /** Whether the keyboard goes on here when the button that was pressed has slid out of view. */
  takesFocus?: boolean
}

const GAP = 32
const ring = getRingRoom(8)

/** The next pane slides in from the right. */
export function SlidingPanes({ panes, current, takesFocus = false }: SlidingPanesProps) {
  const { layout, onLayout } = useLayout()
  const width = layout?.width ?? 0
  const position = useSharedValue(current)
  useEffect(() => {
    position.set(withTiming(current, { duration: 600, easing: Easing.inOut(Easing.ease) }))
  }, [position, current])
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * (width + GAP) }] }))

  const shown = useRef<View>(null)
  useEffect(() => {
    if (!takesFocus || current === 0) return
    // The browser takes the focus from what is out of reach only when it has drawn it.
    const timer = setTimeout(() => moveFocusOn(shown.current, { at: 0 }), 100)
    return () => clearTimeout(timer)
  }, [takesFocus, current])
  return (
    <View style={{ overflow: 'hidden', ...ring.outside, ...ring.inside }}>
      <Animated.View onLayout={onLayout} style={[{ flexDirection: 'row', gap: GAP }, slide]}>
        {panes.map((pane, index) => (
          <View
            key={index}
            ref={index === current ? shown : undefined}
            {...(index !== current && hidden)}
            style={{ width: '100%', flexShrink: 0 }}
          >
            {pane}
          </View>
        ))}
      </Animated.View>
    </View>
  )
}

const hidden = { ...outOfReach, 'aria-hidden': true, importantForAccessibility: 'no-hide-descendants' } as const
