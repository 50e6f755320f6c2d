import { useLatest } from '@habitra/hooks'
import { useEffect, useRef, useState } from 'react'
import type { GestureResponderEvent, LayoutRectangle, PressableProps } from 'react-native'
import { useSharedValue, withTiming } from 'react-native-reanimated'

interface LongPressOptions {
  /** The dot's diameter at rest. */
  dotSize: number
  /** Milliseconds that the dot takes to fill the button. */
  duration?: number
  /** Of the button, once it is known. */
  layout?: LayoutRectangle
  onLongPress?: PressableProps['onLongPress']
}

/**
 * Holding to confirm: a dot grows until it fills the button, and only then the action runs. Timers decide, not the
 * animation, which phones skip for residents who want less motion.
 */
export function useLongPress({ dotSize, duration = 1000, layout, onLongPress }: LongPressOptions) {
  const scale = useSharedValue(2)
  const [longPressFinished, setLongPressFinished] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const latestAction = useLatest(onLongPress)
  useEffect(() => () => clearTimeout(timer.current), [])

  const fire = (event: GestureResponderEvent) => {
    latestAction.current?.(event)
    scale.set(0)
  }
  const finish = (event: GestureResponderEvent) => {
    setLongPressFinished(true)
    timer.current = setTimeout(() => fire(event), 100)
  }
  const pressableProps = {
    onLongPress: (event: GestureResponderEvent) => {
      scale.set(withTiming((layout?.width ?? 200) / 2 + 2, { duration }))
      timer.current = setTimeout(() => finish(event), duration)
    },
    onPressOut: () => {
      if (!longPressFinished) clearTimeout(timer.current)
      setLongPressFinished(false)
      scale.set(withTiming(2, { duration: duration / 3 }))
    },
  }

  return {
    longPressProps: { dotSize, scale },
    pressableProps: onLongPress ? pressableProps : undefined,
    longPressFinished,
    setLongPressFinished,
  }
}
