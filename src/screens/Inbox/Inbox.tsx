import { Cog } from '@habitra/icons'
import { CardFlatList, LinearGradient, useTheme } from '@habitra/native-ui'
import { hexToRgba } from '@habitra/utils'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useIsFetching } from '@tanstack/react-query'
import { View } from 'react-native'
import Animated, { useReducedMotion } from 'react-native-reanimated'
import { useHeaderRightButton } from '../../components/HeaderOptions'
import type { RouteParams, StackNavigation } from '../../components/navigation'
import {
  NavigationHeaderBigTitle,
  useHeaderScrollHandler,
  useScreenReaderEnabled,
} from '../../components/NavigationHeader'
import { RetryScreen } from '../../components/MessageScreen'
import {
  listResidentNotificationsQueryKey,
  useHasUnreadResidentNotificationsQuery,
  useListResidentNotificationsQuery,
  useMarkResidentNotificationsRead,
} from '../../hooks/residentNotifications'
import { logEvent } from '../../utils/analytics'
import { useIsConnected } from '../../utils/connectivity'
import type { ResidentNotification } from '../../utils/residentNotifications'
import { a11y, common } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { EmptyInbox } from './EmptyInbox'
import { notificationSettings } from './events'
import { InboxNotificationListItem, InboxNotificationLoadingListItem } from './InboxNotificationListItem'
import { MarkAllAsRead } from './MarkAllAsRead'

/** Everything of which the resident was notified in the current unit. */
export function Inbox() {
  const { colors, spacing } = useTheme()
  const { navigate, setOptions } = useNavigation<StackNavigation<RouteParams, 'Inbox'>>()
  const unitId = useUnitId()
  const { scrollHandler } = useHeaderScrollHandler(setOptions)
  const notifications = useNotifications(unitId)
  useHeaderRightButton({
    icon: Cog,
    'aria-label': a11y.localeStrings.settings_button_a11y_label,
    onPress: () => {
      logEvent(notificationSettings)
      navigate('MoreNavigator', { screen: 'Settings', params: { scrollTo: 'Notifications' } })
    },
  })
  const isConnected = useIsConnected() !== false
  // No banner tells it here.
  if (!isConnected && notifications.isLoading) return <RetryScreen onRetry={() => void notifications.onRefresh()} />

  const title = (
    <NavigationHeaderBigTitle
      title={common.localeStrings.notifications}
      headerSide={() => <MarkAllAsRead data={notifications.data} unitId={unitId} />}
      // In Spanish the two don't fit on one line of a small phone.
      style={{ flexWrap: 'wrap', columnGap: spacing.md, marginBottom: spacing.md }}
    />
  )
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <OpenedNotification unitId={unitId} />
      <AnimatedList
        {...notifications}
        keyExtractor={({ id }) => String(id)}
        spacing={spacing.xs}
        ItemComponent={Item}
        LoadingItemComponent={InboxNotificationLoadingListItem}
        ListHeaderComponent={title}
        ListEmptyComponent={EmptyInbox}
        // Everything is on one page.
        ListFooterComponent={null}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        contentContainerStyle={{ flexGrow: 1, padding: spacing.md, paddingTop: spacing.xxs, paddingBottom: FADE }}
      />
      <LinearGradient
        colors={[hexToRgba(colors.pageBackground, 0), hexToRgba(colors.pageBackground, 0.6), colors.pageBackground]}
        locations={[0, 0.4, 0.8]}
        pointerEvents="none"
        style={{ position: 'absolute', left: 0, right: 0, bottom: 0, height: FADE }}
      />
    </View>
  )
}

/** Read at each look: the bell may know of what the list from a moment ago lacks. */
function useNotifications(unitId: number | undefined) {
  const filter = { unit_id: unitId ? [unitId] : undefined }
  const options = { enabled: Boolean(unitId), staleTime: 0 }
  const list = useListResidentNotificationsQuery(filter, options)
  const { data: hasUnread } = useHasUnreadResidentNotificationsQuery(filter, options)
  const isReading = useIsFetching({ queryKey: listResidentNotificationsQueryKey(filter), exact: true }) > 0
  const isEmpty = list.data.length === 0
  return { ...list, isLoading: list.isLoading || (isEmpty && hasUnread === true && isReading) }
}

/** How high the band is in which the list runs out at the screen's foot. */
const FADE = 100

const AnimatedList = Animated.createAnimatedComponent(CardFlatList<ResidentNotification>)

/** A pushed notification without a screen of its own leads here, and counts as read from then on. */
function OpenedNotification({ unitId }: { unitId: number | undefined }) {
  const { notificationId } = useRoute<RouteProp<RouteParams, 'Inbox'>>().params ?? {}
  return unitId && notificationId ? <MarkRead key={notificationId} unitId={unitId} id={notificationId} /> : null
}

function MarkRead({ unitId, id }: { unitId: number; id: number }) {
  useMarkResidentNotificationsRead({ unit_id: [unitId], ids: [id] })
  return null
}

function Item({ item }: { item: ResidentNotification }) {
  const isScreenReaderEnabled = useScreenReaderEnabled()
  const isMotionReduced = useReducedMotion()
  return (
    <>
      {(isScreenReaderEnabled || isMotionReduced) && <MarkAllAsRead data={[item]} unitId={item.unit_id} />}
      <InboxNotificationListItem item={item} />
    </>
  )
}
