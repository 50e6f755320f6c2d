import { useLayout } from '@habitra/hooks'
import { useEffect, useImperativeHandle, useState } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { PickerWheel } from './PickerWheel'
import type { PickerProps } from './types'

/** A wheel that folds out below what the caller draws. */
export function Picker<Value extends string | number>({ ref, android, ios, children, ...props }: PickerProps<Value>) {
  const [pickerIsVisible, setPickerIsVisible] = useState(false)
  useImperativeHandle(ref, () => ({
    toggle: () => setPickerIsVisible(!pickerIsVisible),
    open: () => setPickerIsVisible(true),
    close: () => setPickerIsVisible(false),
  }))

  const { layout, onLayout } = useLayout()
  const height = layout?.height ?? 0
  const openness = useSharedValue(0)
  useEffect(() => openness.set(withTiming(pickerIsVisible ? 1 : 0, { duration: 175 })), [openness, pickerIsVisible])
  const fold = useAnimatedStyle(() => ({ height: openness.get() * height }))

  return (
    <View>
      {children?.({ pickerIsVisible, setPickerIsVisible, value: props.value })}
      <Animated.View aria-hidden={!pickerIsVisible} style={[{ overflow: 'hidden' }, fold]}>
        {/* Keeps its height while the fold around it has none. */}
        <View testID="wheel" onLayout={onLayout} style={{ position: 'absolute', left: 0, right: 0 }}>
          <PickerWheel {...props} style={ios?.pickerStyle} />
        </View>
      </Animated.View>
    </View>
  )
}
