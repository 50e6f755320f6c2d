import { isLeftOverTap, useKeptFocus, useLatest } from '@habitra/hooks'
import type { IconComponent } from '@habitra/icons'
import { HStack, plainText, Pressable, Typography, type ButtonPressState, type ButtonProps } from '@habitra/shared-ui'
import { useTheme, type ThemeColor } from '@habitra/tokens'
import { useRef, type ReactNode } from 'react'
import {
  Platform,
  useWindowDimensions,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

type ActionBase = Pick<PressableProps, 'onPress' | 'onPressIn' | 'onPressOut'> & {
  onLongPress?: ButtonProps['onLongPress']
  disabled?: boolean
  /** The current choice: its button can't be pressed, but doesn't look disabled. */
  active?: boolean
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
}

export type DeviceTextAction = ActionBase & {
  label: string
  labelColor?: ThemeColor
  iconLeft?: IconComponent
  iconRight?: IconComponent
  iconLeftColor?: ThemeColor
  iconRightColor?: ThemeColor
}

export type DeviceIconAction = ActionBase & { icon: IconComponent; iconColor?: ThemeColor; accessibilityLabel: string }

export type DeviceActionItem = DeviceTextAction | DeviceIconAction

/**
 * The buttons of a device card, equally wide unless that would cut off a long word. On a narrow phone the last button may then
 * stand on a second row.
 */
export function DeviceCardActions({ actions, onPress }: { actions: DeviceActionItem[]; onPress?: () => void }) {
  const { spacing } = useTheme()
  const { width } = useWindowDimensions()
  /** Whether a list of choices is open: only such a list has an icon, which closes it. */
  const isOpen = actions.some((action) => 'icon' in action)
  const latestIsOpen = useLatest(isOpen) // Before `useKeptFocus`, whose effect reads the latest value.
  const opener = useRef(0)
  const { area, notePress } = useKeptFocus()
  if (actions.length === 0) return null
  const isNarrow = width < 350
  const isCrowded = hasLongWord(actions, isNarrow ? 24 : 34) || (isNarrow && actions.length > 4)
  const getShare = (action: DeviceActionItem): ViewStyle => {
    if (!isCrowded) return { flex: 1 }
    if (!isNarrow) return { flex: getLongestWord(action) + 2 }
    // A button with a very long word gets a row of its own: beside a short button the two words would touch.
    return { flexGrow: 1, maxWidth: '100%', flexBasis: getLongestWord(action) > 12 ? '100%' : 'auto' }
  }
  return (
    <HStack
      ref={area}
      wrap={isNarrow}
      spacing={spacing.xxs}
      style={{ paddingHorizontal: spacing.md, paddingBottom: spacing.sm }}
    >
      {actions.map((action, index) => {
        const props = {
          onPress: (event: GestureResponderEvent) => {
            // The first tap of a double tap may have put another button under the finger.
            if (isLeftOverTap('icon' in action ? action.accessibilityLabel : action.label, event)) return
            // The keyboard's focus goes to the first choice, and when the choices close, back to the button that opened them.
            const place = isOpen ? opener.current : 0
            notePress(() => (latestIsOpen.current === isOpen ? -1 : place))
            if (!isOpen) opener.current = index
            onPress?.()
            action.onPress?.(event)
          },
          style: [getShare(action), action.style],
        }
        return 'icon' in action ? (
          <DeviceCardActionWithIcon key={index} {...action} {...props} />
        ) : (
          // The key is the label and not the index: a new button in the same place would keep the focus, and take the next key.
          <DeviceCardActionWithText key={action.label} isSmall={isCrowded && isNarrow} {...action} {...props} />
        )
      })}
    </HStack>
  )
}

/** Whether one of three or more equally wide buttons is too narrow for its longest word. The row has room for `letters`. */
const hasLongWord = (actions: DeviceActionItem[], letters: number) =>
  actions.length > 2 && actions.some((action) => getLongestWord(action) * actions.length > letters)

const getLongestWord = (action: DeviceActionItem) =>
  'icon' in action ? 2 : Math.max(...action.label.split(' ').map((word) => word.length))

type ActionProps = ActionBase & { children: (isTouched: boolean) => ReactNode }

/** The button of a card; its content knows whether a finger or the mouse is on it. */
export function DeviceCardAction({ children, disabled, active, accessibilityLabel, style, ...props }: ActionProps) {
  const { colors, rounding } = useTheme()
  const getBackground = (isTouched: boolean) => {
    if (isTouched) return colors.buttonBackgroundMutedHover
    return disabled ? colors.buttonBackgroundDisabled : colors.buttonBackgroundMuted
  }
  return (
    <Pressable
      role="button"
      testID="DeviceCardAction"
      aria-label={accessibilityLabel}
      {...Platform.select<object>({
        web: { 'aria-current': active || undefined },
        default: { 'aria-selected': active },
      })}
      {...props}
      disabled={disabled || active}
      style={({ pressed, hovered }: ButtonPressState) => [
        actionBox,
        { borderRadius: rounding.md, backgroundColor: getBackground(Boolean(pressed || hovered)) },
        style,
      ]}
    >
      {({ pressed, hovered }: ButtonPressState) => children(Boolean(pressed || hovered))}
    </Pressable>
  )
}

const actionBox = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  height: 48,
  userSelect: 'none',
} as const

export function DeviceCardActionWithText({
  label,
  labelColor = 'buttonTextPrimaryInverse',
  iconLeft: IconLeft,
  iconRight: IconRight,
  iconLeftColor,
  iconRightColor,
  isSmall,
  style,
  ...props
}: DeviceTextAction & { isSmall?: boolean }) {
  const { disabled } = props
  const getIconColor = useIconColor(disabled)
  const touchedColor = disabled ? 'buttonTextDisabled' : 'buttonTextPrimaryInverseHover'
  return (
    <DeviceCardAction {...props} style={[disabled && { opacity: 0.6 }, style]}>
      {(isTouched) => (
        <>
          {IconLeft && <IconLeft size={24} color={getIconColor(isTouched, iconLeftColor)} style={iconMargins} />}
          <Typography
            {...plainText}
            variation={isSmall ? 'semibold.caption.medium' : 'semibold.title.six'}
            color={isTouched || disabled ? touchedColor : labelColor}
            numberOfLines={2}
            ellipsizeMode="tail"
            selectable={false}
            style={{ paddingHorizontal: isSmall ? 0 : 4, textAlign: 'center' }}
          >
            {label}
          </Typography>
          {IconRight && <IconRight size={16} color={getIconColor(isTouched, iconRightColor)} style={iconMargins} />}
        </>
      )}
    </DeviceCardAction>
  )
}

/** On both sides: a label on two lines pushes the icon to the edge. */
const iconMargins = { marginHorizontal: 8 }

export function DeviceCardActionWithIcon({ icon: Icon, iconColor, ...props }: DeviceIconAction) {
  const getIconColor = useIconColor(props.disabled)
  return (
    <DeviceCardAction {...props}>
      {(isTouched) => <Icon size={16} color={getIconColor(isTouched, iconColor)} />}
    </DeviceCardAction>
  )
}

function useIconColor(disabled?: boolean) {
  const { colors } = useTheme()
  return (isTouched: boolean, color: ThemeColor = 'buttonIconInverse') => {
    if (isTouched) return colors.buttonIconInverseHover
    return disabled ? colors.textDisabled : colors[color]
  }
}
