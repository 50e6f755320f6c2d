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
  /** The device's present choice: it can't be pressed, but looks like the others. */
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
 * What a device offers, each action as wide as the next unless that would cut off a long word. On a narrow phone the last
 * one may then stand below the others.
 */
export function DeviceCardActions({ actions, onPress }: { actions: DeviceActionItem[]; onPress?: () => void }) {
  const { spacing } = useTheme()
  const { width } = useWindowDimensions()
  /** Choices end with the icon that closes them. */
  const isOpen = actions.some((action) => 'icon' in action)
  const latestIsOpen = useLatest(isOpen) // Before `useKeptFocus`, whose effect reads it.
  const opener = useRef(0)
  const { area, notePress } = useKeptFocus()
  if (actions.length === 0) return null
  const isNarrow = width < 350
  const isCrowded = hasLongWord(actions, isNarrow ? 24 : 34) || (isNarrow && actions.length > 4)
  const getShare = (action: DeviceActionItem): ViewStyle => {
    if (!isCrowded) return { flex: 1 }
    if (!isNarrow) return { flex: getLongestWord(action) + 2 }
    // A word that takes half of the row has one of its own, however short the others are: a shade's buttons then stand like
    // a lamp's.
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
            // A press may have brought other choices under the finger.
            if (isLeftOverTap('icon' in action ? action.accessibilityLabel : action.label, event)) return
            // The keyboard begins at the first choice, and goes back to what opened them.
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
          // By its label: another button in its place would take the next press of a key.
          <DeviceCardActionWithText key={action.label} isSmall={isCrowded && isNarrow} {...action} {...props} />
        )
      })}
    </HStack>
  )
}

/** Whether a word among three actions or more is longer than its equal share of a row with so many letters. */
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
