import { Pressable, type PressableProps, type View } from 'react-native'
import type { Ref } from 'react'
import { pressByEnter } from '../Typography/pressByEnter'

interface PressableOpacityProps extends PressableProps {
  ref?: Ref<View>
  activeOpacity?: number
}

/** A press area that dims while a finger is on it. */
export const PressableOpacity = ({ activeOpacity = 0.8, style, ...props }: PressableOpacityProps) => (
  <Pressable
    {...(!props.disabled && pressByEnter(props))}
    {...props}
    style={(state) => [state.pressed && { opacity: activeOpacity }, typeof style === 'function' ? style(state) : style]}
  />
)
