import { useOnePress } from '@habitra/hooks'
import type { PressableProps, View } from 'react-native'
import type { Ref } from 'react'
import { pressByEnter } from '../Typography/pressByEnter'
import { Pressable } from './Pressable'

interface PressableOpacityProps extends PressableProps {
  ref?: Ref<View>
  activeOpacity?: number
}

/** A press area that dims while a finger is on it. */
export function PressableOpacity({ activeOpacity = 0.8, style, ...props }: PressableOpacityProps) {
  const onPress = useOnePress(props.onPress)
  return (
    <Pressable
      {...(!props.disabled && pressByEnter({ ...props, onPress }))}
      {...props}
      onPress={onPress}
      style={(state) => [
        state.pressed && { opacity: activeOpacity },
        typeof style === 'function' ? style(state) : style,
      ]}
    />
  )
}
