import { useFocusGivenBack } from '@habitra/hooks'
import type { IconComponent } from '@habitra/icons'
import { PressableOpacity, touchReach, useTheme } from '@habitra/native-ui'
import { CommonActions, useNavigation } from '@react-navigation/native'
import type { Ref } from 'react'
import type { GestureResponderEvent, PressableProps, View } from 'react-native'
import type { PlainRouteName } from '../navigation'

export interface HeaderButtonProps extends Omit<PressableProps, 'role' | 'children'> {
  ref?: Ref<View>
  icon: IconComponent
  /** What the button does. */
  'aria-label': string
  tintColor?: string
  /** Opened after `onPress`, unless that has prevented the event's default. */
  route?: PlainRouteName
}

/** An icon to press, as large as a header has them. */
export function HeaderButton({ icon: Icon, tintColor, onPress, route, style, ...props }: HeaderButtonProps) {
  const { colors } = useTheme()
  const { dispatch, isFocused } = useNavigation()
  const keepFocus = useFocusGivenBack(props.disabled ?? false)
  const press = (event: GestureResponderEvent) => {
    // The second half of a double tap: on a slow phone it comes before the page has gone, and would close another.
    if (!isFocused()) return
    keepFocus()
    const result: unknown = onPress?.(event)
    // `navigate` can't tell so many names apart.
    if (route && !event.defaultPrevented) dispatch(CommonActions.navigate(route))
    return result
  }
  return (
    <PressableOpacity
      {...props}
      role="button"
      onPress={press}
      style={(state) => [touchReach(12), typeof style === 'function' ? style(state) : style]}
    >
      <Icon color={tintColor ?? colors.textPrimary} size={24} />
    </PressableOpacity>
  )
}
