import { CloseCircleSolid, type IconComponent } from '@habitra/icons'
import { useTheme, type ThemeRounding, type ThemeSpacing } from '@habitra/tokens'
import type { ReactNode } from 'react'
import {
  Image,
  View,
  type ImageSourcePropType,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { Badge } from '../Badge'
import { Pressable } from '../PressableOpacity'
import { Typography, usePressableLink, type TypographyProps } from '../Typography'
import { getChipColors, type ChipColor, type ChipVariation } from './chipColors'

export type ChipSize = 'small' | 'medium' | 'large'

export interface ChipProps extends Omit<PressableProps, 'children' | 'style' | 'disabled' | 'onPress' | 'focusable'> {
  children?: ReactNode
  variation?: ChipVariation
  color?: ChipColor
  size?: ChipSize
  corners?: 'pill' | 'badge' | 'sharp'
  disabled?: boolean
  iconLeft?: IconComponent
  iconRight?: IconComponent
  /** A colour itself, not the name of one. */
  iconLeftColor?: string
  iconRightColor?: string
  /** Icons, or short texts such as a count, in a round badge. */
  iconBadgeLeft?: IconComponent
  iconBadgeRight?: IconComponent
  textBadgeLeft?: string
  textBadgeRight?: string
  avatarLeft?: ImageSourcePropType
  avatarRight?: ImageSourcePropType
  /** Shows a cross in place of all that stands on the right. Removing is up to `onPress`. */
  removable?: boolean
  onPress?: () => void
  /** An address, for the browser only. */
  href?: string
  /** Whether the keyboard can reach a chip that can be pressed. */
  focusable?: boolean
  textProps?: Omit<TypographyProps, 'selectable' | 'style'>
  textStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

const getSizes = (spacing: ThemeSpacing, rounding: ThemeRounding) => ({
  small: {
    box: { minWidth: 66, height: 24, borderRadius: rounding.xxl, paddingHorizontal: 2 },
    label: { fontSize: 12, marginHorizontal: spacing.sm, height: 24 },
    icon: 12,
    badge: { width: 20, height: 20, borderRadius: rounding.xl },
    overlap: -spacing.xxs,
    badgeIcon: 12,
    badgeText: 10,
    cross: 16,
  },
  medium: {
    box: { minWidth: 70, height: 40, borderRadius: 20, paddingHorizontal: 3 },
    label: { fontSize: 14, marginHorizontal: spacing.md },
    icon: 24,
    badge: { width: 32, height: 32, borderRadius: 16 },
    overlap: -spacing.xs,
    badgeIcon: 20,
    badgeText: 14,
    cross: 20,
  },
  large: {
    box: { minWidth: 74, height: 56, borderRadius: 28, paddingHorizontal: 7 },
    label: { fontSize: 16, marginHorizontal: spacing.wide },
    icon: 30,
    badge: { width: 40, height: 40, borderRadius: 20 },
    overlap: -spacing.xs,
    badgeIcon: 26,
    badgeText: 14,
    cross: 24,
  },
})

/** A compact tag; a button or a link when it has something to do. */
export function Chip({
  children,
  variation = 'solid',
  color = 'primary',
  size = 'small',
  corners = 'pill',
  disabled = false,
  iconLeft,
  iconRight,
  iconLeftColor,
  iconRightColor,
  iconBadgeLeft,
  iconBadgeRight,
  textBadgeLeft,
  textBadgeRight,
  avatarLeft,
  avatarRight,
  removable = false,
  textProps,
  textStyle,
  style,
  ...props
}: ChipProps) {
  const { colors, rounding, spacing } = useTheme()
  const chip = getChipColors({ variation, color, disabled, colors })
  const sizes = getSizes(spacing, rounding)[size]
  const adornments = { sizes, chip, disabled }

  const container: StyleProp<ViewStyle> = [
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-evenly',
      maxWidth: '100%',
      paddingVertical: 3,
      borderWidth: 1,
      borderColor: chip.borderColor,
      backgroundColor: chip.backgroundColor,
    },
    sizes.box,
    corners === 'badge' && { borderRadius: rounding.md },
    corners === 'sharp' && { borderRadius: 0 },
    style,
  ]
  const content = (
    <>
      <Adornments
        {...adornments}
        side="Left"
        icon={iconLeft}
        iconColor={iconLeftColor}
        iconBadge={iconBadgeLeft}
        textBadge={textBadgeLeft}
        avatar={avatarLeft}
      />
      <Typography
        weight="semibold"
        numberOfLines={1}
        {...textProps}
        selectable={false}
        style={[{ color: chip.textColor, lineHeight: 24, flexShrink: 1 }, sizes.label, textStyle]}
      >
        {children}
      </Typography>
      {removable ? (
        <CloseCircleSolid testID="removable" size={sizes.cross} color={chip.removableColor} />
      ) : (
        <Adornments
          {...adornments}
          side="Right"
          icon={iconRight}
          iconColor={iconRightColor}
          iconBadge={iconBadgeRight}
          textBadge={textBadgeRight}
          avatar={avatarRight}
        />
      )}
    </>
  )

  return props.onPress || props.href ? (
    <PressableChip {...props} disabled={disabled} style={container}>
      {content}
    </PressableChip>
  ) : (
    <View testID="chip" style={container}>
      {content}
    </View>
  )
}

/** Only chips that can be pressed ask for the navigation. */
function PressableChip({
  onPress,
  href,
  focusable,
  disabled,
  ...props
}: Pick<ChipProps, 'onPress' | 'href' | 'focusable' | 'disabled'> & PressableProps) {
  const link = usePressableLink({ onPress, href })
  return (
    <Pressable
      testID="chip"
      role={href ? 'link' : 'button'}
      tabIndex={focusable === undefined ? undefined : focusable ? 0 : -1}
      {...(disabled ? undefined : link)}
      disabled={disabled}
      {...props}
    />
  )
}

interface AdornmentsProps {
  side: 'Left' | 'Right'
  sizes: ReturnType<typeof getSizes>[ChipSize]
  chip: ReturnType<typeof getChipColors>
  disabled: boolean
  icon?: IconComponent
  iconColor?: string
  iconBadge?: IconComponent
  textBadge?: string
  avatar?: ImageSourcePropType
}

/** What stands at one end of the chip, each in a box of the same size. */
function Adornments({
  side,
  sizes,
  chip,
  disabled,
  icon: Icon,
  iconColor,
  iconBadge,
  textBadge,
  avatar,
}: AdornmentsProps) {
  const box: ViewStyle = {
    ...sizes.badge,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: side === 'Left' ? sizes.overlap : 0,
  }
  const badge = {
    size: sizes.badgeIcon,
    textSize: sizes.badgeText,
    style: [box, { backgroundColor: chip.badgeColor ?? 'transparent', borderWidth: 0 }],
    contentStyle: { color: chip.badgeContentColor },
  }
  const { width, height, borderRadius } = sizes.badge
  return (
    <>
      {Icon && (
        <View testID={`icon${side}`} style={box}>
          <Icon size={sizes.icon} color={iconColor ?? chip.iconColor ?? 'transparent'} />
        </View>
      )}
      {iconBadge && <Badge testID={`iconBadge${side}`} icon={iconBadge} {...badge} />}
      {textBadge && <Badge testID={`textBadge${side}`} text={textBadge} {...badge} />}
      {avatar && (
        <Image
          testID={`avatar${side}`}
          source={avatar}
          style={{ width, height, borderRadius, marginRight: box.marginRight, opacity: disabled ? 0.4 : 1 }}
        />
      )}
    </>
  )
}
