import { ChevronRight, HabitraLogo, type IconComponent } from '@habitra/icons'
import { plainText, PressableOpacity, Skeleton, Typography, useTheme } from '@habitra/native-ui'
import type { ThemeColor } from '@habitra/tokens'
import { View } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting'
import { DeskBellIcon } from '../../components/DashboardWidgets'
import { useNotificationAction } from '../../components/NotificationAction'
import { UnreadMark } from '../../components/UnreadDot'
import { useRelativeTimestamp } from '../../hooks/language'
import { withZone } from '../../utils/dates'
import type { ResidentNotification } from '../../utils/residentNotifications'
import { common } from '../../utils/strings'

/** One notification. A tap opens what it is about, or marks it read. */
export function InboxNotificationListItem({ item }: { item: ResidentNotification }) {
  const { colors, colorByMode, rounding, spacing } = useTheme()
  const { action, link } = useNotificationAction()(item)
  const time = useRelativeTimestamp(withZone(item.inserted_at), true)
  const grey = { color: colorByMode('gray600', 'gray400') }
  const isAmenity = /^amenity_reservation_/.test(item.event_type)
  const line = { flexDirection: 'row', alignItems: 'center', gap: spacing.xs } as const
  return (
    <crashReporting.Masked>
      <PressableOpacity
        role="button"
        onPress={action}
        style={{
          gap: spacing.xxs,
          padding: spacing.md,
          borderRadius: rounding.lg,
          backgroundColor: colorByMode('gray050', 'gray800'),
        }}
      >
        <View style={line}>
          {isAmenity ? (
            <ItemIcon icon={DeskBellIcon} iconColor="redSalmonPrimary" backgroundColor="redSalmonMutedBackground" />
          ) : (
            <LogomarkInverse />
          )}
          <Typography {...plainText} variation="semibold.title.six" style={grey}>
            {isAmenity ? common.localeStrings.amenities : common.localeStrings.habitra}
          </Typography>
        </View>
        <View style={line}>
          <Typography {...plainText} variation="semibold.title.five" numberOfLines={1} style={{ flex: 1 }}>
            {item.title}
          </Typography>
          {!item.read_at && <UnreadMark />}
        </View>
        <Typography variation="regular.caption.large">{item.body}</Typography>
        <View style={[line, { justifyContent: 'space-between' }]}>
          <Typography variation="regular.caption.medium" style={grey}>
            {time}
          </Typography>
          {link && <ChevronRight size={16} color={colors.primary} />}
        </View>
      </PressableOpacity>
    </crashReporting.Masked>
  )
}

interface ItemIconProps {
  icon: IconComponent
  iconColor?: ThemeColor
  backgroundColor?: ThemeColor
}

function ItemIcon({ icon: Icon, iconColor = 'primary', backgroundColor = 'primaryInverse' }: ItemIconProps) {
  const { colors } = useTheme()
  return (
    <View style={[badge, { backgroundColor: colors[backgroundColor] }]}>
      <Icon size={12} color={colors[iconColor]} />
    </View>
  )
}

const LogomarkInverse = () => <ItemIcon icon={HabitraLogo} iconColor="pageBackground" backgroundColor="textPrimary" />

const badge = { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' } as const

export function InboxNotificationLoadingListItem() {
  const { spacing } = useTheme()
  return (
    <View style={{ gap: spacing.xs, padding: spacing.md }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.xs }}>
        <Skeleton circle width={20} />
        <Skeleton width={100} textVariation="semibold.title.six" />
      </View>
      <Skeleton width={160} textVariation="semibold.title.five" />
      <Skeleton width="100%" textVariation="regular.caption.large" />
      <Skeleton width={40} textVariation="regular.caption.medium" />
    </View>
  )
}
