import { useWebEvent } from '@habitra/hooks'
import { CheckSolid, ShieldDisabled, type IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { useRef, type ReactNode } from 'react'
import { Platform, View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { Hoverable } from '../Hoverable'
import { Pressable } from '../PressableOpacity'
import { Typography } from '../Typography'
import { notAllowed } from './notAllowed'
import type { OptionLooks } from './types'

/** What the list tells each of its rows. */
export interface FilterListItemState extends OptionLooks, Pick<PressableProps, 'id' | 'tabIndex' | 'aria-label'> {
  selected: boolean
  /** The arrow keys have come to the row. */
  focused: boolean
  disabled: boolean
  onPress: () => void
  /** Only rows of a list box are options. */
  role: 'option' | 'button'
}

interface FilterControlListItemProps extends Partial<FilterListItemState> {
  /** Marks what is picked in place of a check mark. */
  selectedIcon?: IconComponent
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

export function FilterControlListItem({
  selected = false,
  selectedIcon: SelectedIcon,
  focused = false,
  disabled = false,
  iconLeft: IconLeft,
  iconRight: IconRight,
  role = 'button',
  children,
  style,
  ...props
}: FilterControlListItemProps) {
  const { colors, rounding, spacing } = useTheme()
  const row = useRef<View>(null)
  const isOption = role === 'option'
  // The search box keeps the keyboard.
  useWebEvent(row, 'mousedown', (event) => isOption && event.preventDefault())
  const getBackground = (isLit: boolean) => {
    if (disabled) return colors.filterMenuItemDisabledBackground
    return isLit ? colors.filterMenuItemHoverBackground : 'transparent'
  }
  return (
    <Hoverable>
      {({ hovered }) => (
        <Pressable
          {...props}
          ref={row}
          disabled={disabled}
          role={Platform.OS === 'web' ? role : 'button'}
          // A button of the browser is never "selected".
          aria-selected={isOption || Platform.OS !== 'web' ? selected : undefined}
          style={({ pressed }) => [
            {
              flexDirection: 'row',
              alignItems: 'center',
              gap: spacing.xs,
              minHeight: 44,
              paddingHorizontal: spacing.sm,
              paddingVertical: spacing.xs,
              borderWidth: 1,
              borderColor: focused ? colors.primary : 'transparent',
              borderRadius: rounding.md,
              backgroundColor: getBackground(hovered || pressed || selected),
            },
            disabled && notAllowed,
            style,
          ]}
        >
          {disabled ? (
            <ShieldDisabled size={24} color={colors.filterMenuText} />
          ) : (
            IconLeft && <IconLeft size={18} color={colors.filterMenuText} />
          )}
          {typeof children === 'string' ? (
            <Typography color="filterMenuText" selectable={false} style={{ flexShrink: 1 }}>
              {children}
            </Typography>
          ) : (
            children
          )}
          {IconRight && <IconRight size={18} color={colors.filterMenuText} />}
          {selected && (
            <View style={{ marginLeft: 'auto' }}>
              {SelectedIcon ? (
                <SelectedIcon size={18} color={colors.filterDeleteAdornment} />
              ) : (
                <CheckSolid size={18} color={colors.filterMenuText} />
              )}
            </View>
          )}
        </Pressable>
      )}
    </Hoverable>
  )
}
