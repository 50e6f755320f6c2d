import { Notification } from '@habitra/icons'
import { Pressable, touchReach, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useGetUserInitials } from '../../hooks/profile'
import { useHasUnreadResidentNotificationsQuery } from '../../hooks/residentNotifications'
import { logEvent, type AnalyticsEvent } from '../../utils/analytics'
import { common } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { Avatar } from '../Avatar'
import { UnreadDot } from '../UnreadDot'
import { moreClickedEventData, viewNotificationsInboxEventData } from './events'
import { localeStrings } from './strings'

interface LocationProps {
  /** The screen in whose header the button stands, as analytics names it. */
  location: string
}

/** Opens the inbox. */
export function NotificationButton({ location }: LocationProps) {
  const { colors } = useTheme()
  const unitId = useUnitId()
  const { data: hasUnread } = useHasUnreadResidentNotificationsQuery(
    { unit_id: unitId === undefined ? undefined : [unitId] },
    { enabled: Boolean(unitId) },
  )
  return (
    <TabHeaderButton
      label={common.localeStrings.notifications}
      hint={hasUnread ? localeStrings.unread_hint : localeStrings.no_unread_hint}
      event={viewNotificationsInboxEventData(location)}
      route="Inbox"
    >
      <Notification size={24} color={colors.primary} />
      {hasUnread && <UnreadDot style={{ right: 0 }} />}
    </TabHeaderButton>
  )
}

/** Opens the resident's account. */
export function AccountButton({ location }: LocationProps) {
  const initials = useGetUserInitials()
  return (
    <TabHeaderButton
      label={localeStrings.account}
      hint={localeStrings.account_hint}
      event={moreClickedEventData(location)}
      route="MoreNavigator"
    >
      <Avatar size="small-icon" text={initials} />
    </TabHeaderButton>
  )
}

interface TabHeaderButtonProps {
  label: string
  hint: string
  event: AnalyticsEvent
  route: 'Inbox' | 'MoreNavigator'
  children: ReactNode
}

function TabHeaderButton({ label, hint, event, route, children }: TabHeaderButtonProps) {
  const { navigate } = useNavigation()
  const onPress = () => {
    logEvent(event)
    navigate(route)
  }
  return (
    <Pressable role="button" aria-label={label} accessibilityHint={hint} onPress={onPress} style={touchReach(12)}>
      <View>{children}</View>
    </Pressable>
  )
}
