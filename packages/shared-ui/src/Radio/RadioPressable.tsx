import type { ReactNode, Ref } from 'react'
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native'
import { pressBySpace } from '../field/toggleKeys'
import { Pressable } from '../PressableOpacity'

export interface RadioPressableProps extends Omit<PressableProps, 'children' | 'style' | 'disabled' | 'onPress'> {
  ref?: Ref<View>
  selected?: boolean
  /** Called at every press, also on what is selected already. */
  onSelected?: () => void
  disabled?: boolean
  ariaRequired?: boolean
  /** The id of the element that labels the choice. */
  labelID?: string
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Anything that is chosen like a radio button. */
export function RadioPressable({
  selected = false,
  onSelected,
  disabled = false,
  ariaRequired,
  labelID,
  tabIndex,
  ...props
}: RadioPressableProps) {
  const press = () => {
    if (!disabled) onSelected?.()
  }
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-live="assertive"
      aria-labelledby={labelID}
      aria-required={ariaRequired}
      {...pressBySpace(press)}
      tabIndex={disabled ? -1 : tabIndex}
      disabled={disabled}
      onPress={press}
      {...props}
    />
  )
}
