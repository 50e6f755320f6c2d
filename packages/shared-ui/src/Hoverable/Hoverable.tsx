import { useWebEvent } from '@habitra/hooks'
import { useRef, useState } from 'react'
import { View } from 'react-native'
import type { HoverableComponent } from './types'

export const Hoverable: HoverableComponent = ({ children }) => {
  const ref = useRef<View>(null)
  const [hovered, setHovered] = useState(false)

  // A tap enters too, and the browser then plays mouse events after it: only a real mouse hovers.
  useWebEvent(ref, 'pointerenter', (event) => setHovered(event.pointerType === 'mouse'))
  useWebEvent(ref, 'pointerleave', () => setHovered(false))

  return <View ref={ref}>{children({ hovered })}</View>
}
