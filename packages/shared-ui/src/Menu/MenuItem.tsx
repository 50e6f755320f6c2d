import { useTheme } from '@habitra/tokens'
import { Platform, type GestureResponderEvent, type PressableProps } from 'react-native'
import { Hoverable } from '../Hoverable'
import { Pressable } from '../PressableOpacity'
import { usePressableLink } from '../Typography'
import { MenuItemContent, type MenuItemContentProps } from './MenuItemContent'

interface MenuItemProps extends MenuItemContentProps, Pick<PressableProps, 'role' | 'accessibilityHint'> {
  /** A route of the app. */
  to?: string
  /** An address, for the browser only. It opens in a tab of its own. */
  href?: string
  onPress?: (event: GestureResponderEvent) => void
  /** The arrow keys have come to the row. */
  focused?: boolean
}

/** One row of a menu. */
export function MenuItem({
  to,
  href,
  onPress,
  focused = false,
  role = 'menuitem',
  accessibilityHint,
  ...content
}: MenuItemProps) {
  const { colors, rounding } = useTheme()
  const link = usePressableLink({
    to,
    href,
    onPress: (event) => {
      // The browser opens another tab, and all stays as it is here.
      if (to && isForNewTab(event)) return
      onPress?.(event)
    },
    ...(href && !to && { target: '_blank', rel: 'noopener' }),
  })
  return (
    <Hoverable>
      {({ hovered }) => (
        <Pressable
          {...link}
          role={role}
          // The keys of the menu lead to it.
          tabIndex={Platform.OS === 'web' ? -1 : undefined}
          accessibilityHint={accessibilityHint}
          style={({ pressed }) => ({
            borderRadius: rounding.md,
            backgroundColor: hovered || pressed || focused ? colors.backgroundContainerHover : 'transparent',
          })}
        >
          <MenuItemContent {...content} />
        </Pressable>
      )}
    </Hoverable>
  )
}

const isForNewTab = (event: GestureResponderEvent & { metaKey?: boolean; ctrlKey?: boolean }) =>
  Boolean(event.metaKey || event.ctrlKey)
