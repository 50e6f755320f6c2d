import { Typography, useNavigationHook, useTheme } from '@habitra/native-ui'
import type { ComponentType } from 'react'
import { Pressable, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import type { PlainRouteName } from '../navigation'

export interface MenuOption {
  label: string
  /** Before the label; as a rule one of `MenuIcon`. */
  StartAdornment?: ComponentType<{ color: string }>
  EndAdornment?: ComponentType<{ color: string }>
  /** Runs once the menu has gone. */
  onPress?: () => void
  /** A route to open instead. */
  to?: PlainRouteName
  /** Of the label and of what stands beside it. */
  color?: string
  accessibilityHint?: string
  labelStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

interface MenuItemProps {
  option: MenuOption
  onPress: (action?: () => void) => void
}

/** One row of a menu. */
export function MenuItem({ option, onPress }: MenuItemProps) {
  const { label, StartAdornment, EndAdornment, to, color, accessibilityHint, labelStyle, style } = option
  const { colors, colorByMode, rounding, spacing } = useTheme()
  const navigation = useNavigationHook()
  const iconColor = color ?? colors.textTitle
  const action = to ? () => navigation?.navigate(to) : option.onPress
  return (
    <Pressable
      role="menuitem"
      accessibilityHint={accessibilityHint}
      onPress={() => onPress(action)}
      style={({ pressed }) => ({
        borderRadius: rounding.lg,
        backgroundColor: pressed ? colorByMode('gray100', 'gray800') : 'transparent',
      })}
    >
      <View
        style={[
          { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.xs, paddingHorizontal: spacing.md },
          EndAdornment && { justifyContent: 'space-between' },
          style,
        ]}
      >
        {StartAdornment && (
          <View style={{ marginRight: 12 }}>
            <StartAdornment color={iconColor} />
          </View>
        )}
        <Typography
          variation="semibold.body.medium"
          style={[{ flexShrink: 1 }, color ? { color } : undefined, labelStyle]}
        >
          {label}
        </Typography>
        {EndAdornment && <EndAdornment color={iconColor} />}
      </View>
    </Pressable>
  )
}
