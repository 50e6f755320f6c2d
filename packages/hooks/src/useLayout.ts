import { useState } from 'react'
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native'

/** The frame of the view that gets `onLayout`, absent until the view has been laid out. */
export function useLayout() {
  const [layout, setLayout] = useState<LayoutRectangle>()
  const onLayout = (event: LayoutChangeEvent) => setLayout(event.nativeEvent.layout)
  return { layout, onLayout }
}
