import { useFocusGivenBack, useLayout, useOnePress } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import type { ReactNode, Ref } from 'react'
import {
  Platform,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native'
import { Pressable } from '../PressableOpacity'
import { usePressableLink, type PressableLink } from '../Typography'
import { pressByEnter } from '../Typography/pressByEnter'
import { styles, type ButtonColor, type ButtonLook, type ButtonSize, type ButtonStyleRecord } from './buttonStyles'
import { LongPress } from './LongPress'
import { useLongPress } from './useLongPress'

/** What buttons with a label and with an icon have in common. */
export interface ButtonBaseProps
  extends
    ButtonLook,
    PressableLink,
    Omit<PressableProps, 'children' | 'style' | 'disabled' | 'onPress' | 'onLongPress'> {
  ref?: Ref<View>
  size?: ButtonSize
  /** Has to be held to confirm. A screen reader confirms without holding, and without an event. */
  onLongPress?: ((event?: GestureResponderEvent) => void) | null
  /** Milliseconds to hold. */
  duration?: number
  /** Takes the place of the mouse's own state in the look of the button. */
  hovered?: boolean
  style?: StyleProp<ViewStyle>
  /** Of the row with label and icons. */
  contentStyle?: StyleProp<ViewStyle>
}

export interface ButtonPressState {
  pressed: boolean
  /** Browsers only. */
  hovered?: boolean
}

interface Props extends Omit<ButtonBaseProps, 'variation' | 'isLoading' | 'size' | 'contentStyle'> {
  color: ButtonColor
  buttonStyles: ButtonStyleRecord<ViewStyle>
  children: (state: { isActive: boolean; longPressFinished: boolean }) => ReactNode
}

/** The press area of a button, with everything that happens on it; what stands in it comes as `children`. */
export function ButtonBase({
  color,
  buttonStyles,
  disabled,
  onPress,
  to,
  href,
  rel,
  target,
  download,
  onLongPress,
  duration,
  hovered: forcedHover,
  style,
  children,
  ...props
}: Props) {
  const { rounding } = useTheme()
  const { layout, onLayout } = useLayout()
  const keepFocus = useFocusGivenBack(disabled)
  const link = usePressableLink({ onPress, to, href, rel, target, download })
  const pressOnce = useOnePress(link.onPress)
  const confirm = (event?: GestureResponderEvent) => {
    if (disabled) return // It was disabled while it was held.
    keepFocus()
    onLongPress?.(event)
  }
  const { longPressProps, pressableProps, longPressFinished } = useLongPress({
    dotSize: 2,
    duration,
    layout,
    onLongPress: onLongPress && confirm,
  })
  const press: typeof onPress =
    pressOnce &&
    ((event) => {
      keepFocus()
      pressOnce(event)
    })
  /** The toolkit starts no long press by a key. A button that can only be held must work with the keyboard, too. */
  const onKeyDown = (event: GestureResponderEvent & { key: string; repeat: boolean }) => {
    if (!event.repeat && ['Enter', ' '].includes(event.key)) pressableProps?.onLongPress(event)
  }
  return (
    <Pressable
      role={to || href ? 'link' : 'button'}
      {...(pressableProps && { onLayout })}
      {...props}
      {...pressableProps}
      {...(pressableProps && !onPress && !disabled && (Platform.OS === 'web' ? { onKeyDown } : onDoubleTap(confirm)))}
      {...(disabled ? undefined : { ...link, ...pressByEnter({ role: props.role, onPress: press }), onPress: press })}
      disabled={disabled}
      style={({ pressed, hovered }: ButtonPressState) => [
        styles.root,
        buttonStyles.normal,
        (pressed || (forcedHover ?? hovered)) && buttonStyles.active,
        { borderRadius: rounding.md },
        style,
      ]}
    >
      {({ pressed, hovered }: ButtonPressState) => (
        <>
          {onLongPress && <LongPress {...longPressProps} color={color} />}
          {children({ isActive: pressed || hovered === true, longPressFinished })}
        </>
      )}
    </Pressable>
  )
}

/** On phones, a screen reader's double tap confirms, too: it is too short to count as holding. */
const onDoubleTap = (act: () => void): PressableProps =>
  Platform.OS === 'ios'
    ? { onAccessibilityTap: () => act() }
    : { accessibilityActions: [{ name: 'activate' }], onAccessibilityAction: () => act() }
