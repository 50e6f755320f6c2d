import { useOnePress } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { Suspense, type Ref } from 'react'
import type { GestureResponderEvent, PressableProps, StyleProp, View, ViewStyle } from 'react-native'
import { useNavigationHook } from '../Platform'
import { Pressable } from '../PressableOpacity'
import { pressByEnter } from '../Typography/pressByEnter'
import { ListItemContainer, type ListItemContainerProps } from './ListItemContainer'
import { SwipeableRow } from './LateSwipeableRow'
import type { SwipeableRowProps } from './SwipeableRow'

export interface ListItemTouchableProps
  extends Omit<PressableProps, 'children' | 'style'>, Omit<ListItemContainerProps, 'role'> {
  /** A route, opened after `onPress` has run. */
  to?: string | { name: string; params?: object }
  /** Of the row inside the press area: a background here hides that the row is pressed. */
  style?: StyleProp<ViewStyle>
  touchableStyle?: PressableProps['style']
  touchableRef?: Ref<View>
  swipeableRef?: SwipeableRowProps['ref']
  swipeLeftActions?: SwipeableRowProps['leftActions']
  swipeRightActions?: SwipeableRowProps['rightActions']
}

/** A row that can be pressed and, with actions at its sides, swiped. */
export function ListItemTouchableContainer({
  children,
  leftDetail,
  rightDetail,
  style,
  to,
  onPress,
  role = 'link',
  touchableStyle,
  touchableRef,
  swipeableRef,
  swipeLeftActions,
  swipeRightActions,
  ...props
}: ListItemTouchableProps) {
  const { colors } = useTheme()
  const navigator = useNavigationHook()

  const open = (event: GestureResponderEvent) => {
    const result: unknown = onPress?.(event)
    if (typeof to === 'string') navigator?.navigate(to)
    else if (to) navigator?.navigate(to.name, to.params)
    return result
  }

  const press = useOnePress(to ? open : onPress)
  const row = (
    <Pressable
      ref={touchableRef}
      role={role}
      {...(!props.disabled && pressByEnter({ role, onPress: press }))}
      {...props}
      onPress={press}
      style={(state) => [
        {
          backgroundColor: state.pressed ? colors.backgroundContainerHover : colors.backgroundContainer,
          outlineOffset: -2, // The rows around it would cover the keyboard's ring.
        },
        typeof touchableStyle === 'function' ? touchableStyle(state) : touchableStyle,
      ]}
    >
      <ListItemContainer
        leftDetail={leftDetail}
        rightDetail={rightDetail}
        style={[{ backgroundColor: 'transparent' }, style]}
      >
        {children}
      </ListItemContainer>
    </Pressable>
  )

  if (!swipeLeftActions && !swipeRightActions) return row
  return (
    <Suspense fallback={row}>
      <SwipeableRow ref={swipeableRef} leftActions={swipeLeftActions} rightActions={swipeRightActions}>
        {row}
      </SwipeableRow>
    </Suspense>
  )
}
