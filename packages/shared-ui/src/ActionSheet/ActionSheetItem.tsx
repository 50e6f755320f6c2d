import { useTheme, type ThemeColor } from '@habitra/tokens'
import { View, type ViewStyle } from 'react-native'
import type { IconComponent } from '@habitra/icons'
import { Hoverable } from '../Hoverable'
import { Pressable } from '../PressableOpacity'
import { plainText } from '../Text/plainText'
import { Typography } from '../Typography'
import type { ActionSheetAction } from './context'

interface ActionSheetItemProps extends Omit<ActionSheetAction, 'onPress'> {
  onPress: () => void
}

/** A row of the sheet at the foot of a narrow window. */
export function ActionSheetItem({ label, destructive, iconLeft, iconRight, onPress }: ActionSheetItemProps) {
  const { colorByMode, spacing } = useTheme()
  const iconColor = destructive ? 'errorPrimary' : 'iconTier4'
  return (
    <Pressable
      role="menuitem"
      onPress={() => onPress()}
      style={({ pressed }) => [
        row,
        {
          padding: spacing.md,
          borderWidth: 1,
          borderBottomWidth: 0,
          borderColor: colorByMode('gray200', 'gray600'),
          backgroundColor: pressed ? colorByMode('gray100', 'gray700') : undefined,
        },
      ]}
    >
      <IconSlot icon={iconLeft} color={iconColor} />
      <Typography
        {...plainText}
        type="title3"
        color={destructive ? 'errorPrimary' : 'primary'}
        numberOfLines={1}
        selectable={false}
        style={{ flex: 1, marginHorizontal: spacing.xs, textAlign: 'center' }}
      >
        {label}
      </Typography>
      <IconSlot icon={iconRight} color={iconColor} />
    </Pressable>
  )
}

/** A row of the menu beside its trigger, in a wide window. */
export function ActionSheetPopoverItem({ label, destructive, iconLeft, iconRight, onPress }: ActionSheetItemProps) {
  const { colors, colorByMode, spacing } = useTheme()
  const iconColor = destructive ? 'white' : 'iconTier4'
  const plain = destructive ? colors.error500 : colors.backgroundRaised
  const marked = destructive ? colors.error400 : colorByMode('gray100', 'gray700')
  return (
    <Hoverable>
      {({ hovered }) => (
        <Pressable
          role="menuitem"
          onPress={() => onPress()}
          style={({ pressed }) => [
            row,
            {
              paddingHorizontal: spacing.md,
              paddingVertical: spacing.xs,
              backgroundColor: hovered || pressed ? marked : plain,
            },
          ]}
        >
          <IconSlot icon={iconLeft} color={iconColor} />
          <Typography
            color={destructive ? 'white' : 'textTitle'}
            numberOfLines={1}
            style={{ marginHorizontal: spacing.xs, maxWidth: 248 }}
          >
            {label}
          </Typography>
          <IconSlot icon={iconRight} color={iconColor} />
        </Pressable>
      )}
    </Hoverable>
  )
}

function IconSlot({ icon: Icon, color }: { icon?: IconComponent; color: ThemeColor }) {
  const { colors } = useTheme()
  return <View style={{ width: 20 }}>{Icon && <Icon size={20} color={colors[color]} />}</View>
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }
