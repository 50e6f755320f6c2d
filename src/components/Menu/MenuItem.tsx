import { useOnePress } from '@habitra/hooks'
import { MenuItemContent, Pressable, useNavigationHook, useTheme, type MenuItemContentProps } from '@habitra/native-ui'
import type { PlainRouteName } from '../navigation'

export interface MenuOption extends MenuItemContentProps {
  /** Runs once the menu has gone. */
  onPress?: () => void
  /** A route to open instead. */
  to?: PlainRouteName
  accessibilityHint?: string
}

interface MenuItemProps {
  option: MenuOption
  onPress: (action?: () => void) => void
}

/** One row of a menu. */
export function MenuItem({ option, onPress }: MenuItemProps) {
  const { to, onPress: onOptionPress, accessibilityHint, ...content } = option
  const { colorByMode, rounding } = useTheme()
  const navigation = useNavigationHook()
  const action = to ? () => navigation?.navigate(to) : onOptionPress
  const press = useOnePress(() => onPress(action))
  return (
    <Pressable
      role="menuitem"
      accessibilityHint={accessibilityHint}
      onPress={press}
      style={({ pressed }) => ({
        borderRadius: rounding.lg,
        outlineOffset: -2, // The menu would cut off the keyboard's ring.
        backgroundColor: pressed ? colorByMode('gray100', 'gray800') : 'transparent',
      })}
    >
      <MenuItemContent {...content} variation="semibold.body.medium" />
    </Pressable>
  )
}
