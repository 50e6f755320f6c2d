import { Pressable, Typography, useTheme } from '@habitra/native-ui'
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { UnreadDot } from '../UnreadDot'

interface MenuSubHeaderProps {
  label: string
  /** One of `MenuIcon`. */
  icon?: ComponentType
  hasUnreadDot?: boolean
  onPress?: () => void
}

/** A row between a menu's header and its options, with a line below it. */
export function MenuSubHeader({ label, icon: Icon, hasUnreadDot = false, onPress }: MenuSubHeaderProps) {
  const { colors, spacing } = useTheme()
  return (
    <>
      <Pressable
        role={onPress && 'button'}
        disabled={!onPress}
        onPress={onPress}
        style={{
          minHeight: 32,
          flexDirection: 'row',
          alignItems: 'center',
          gap: spacing.xs,
          paddingLeft: spacing.md,
          marginBottom: spacing.lg,
        }}
      >
        {Icon && <Icon />}
        <Typography variation="semibold.body.medium" style={{ flexShrink: 1, marginLeft: spacing.xxs }}>
          {label}
        </Typography>
        {hasUnreadDot && <UnreadDot withAbsolutePosition={false} testId="unreadDotTestId" />}
      </Pressable>
      <View style={{ height: 2, marginBottom: spacing.sm, backgroundColor: colors.textBodyInverse }} />
    </>
  )
}
