import { CardFlatList, LoadingCard, plainText, PressableOpacity, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import Animated from 'react-native-reanimated'
import { EmptyState } from '../../components/EmptyState'
import { useStackHeaderScrollHandler } from '../../components/NavigationHeader'
import { useBottomTabInsets } from '../../components/TabBar'
import { useListAmenitiesQuery, useListReservationsQuery, useReservations } from '../../hooks/amenities'
import type { ReservationStatus } from '../../utils/amenities'
import { logEvent } from '../../utils/analytics'
import { useUnitId } from '../../utils/units'
import { amenitiesReservationTabEvent } from './events'
import { ReservationEmptyIllustration } from './ReservationEmptyIllustration'
import { ReservationsListItem, type ReservationRow } from './ReservationsListItem'
import { localeStrings } from './strings'

/** What the unit has reserved and can still use or, with the status "past", what it has used. */
export function ReservationsList({ status = 'current' }: { status?: ReservationStatus }) {
  const { colors, spacing } = useTheme()
  const unitId = useUnitId()
  const { bottom } = useBottomTabInsets()
  const { scrollHandler } = useStackHeaderScrollHandler()
  const amenities = useListAmenitiesQuery({ unitId })
  const reservations = useReservations({ unitId, status })
  const { totalRecords: pastTotal } = useListReservationsQuery({ unitId, status: 'past' })
  return (
    <AnimatedList
      {...reservations}
      data={reservations.data.map((reservation) => ({ ...reservation, status }))}
      keyExtractor={({ id }) => id}
      refreshing={amenities.refreshing || reservations.refreshing}
      onRefresh={() => Promise.all([amenities.onRefresh(), reservations.onRefresh()])}
      ItemComponent={ReservationsListItem}
      LoadingItemComponent={LoadingCard}
      ListEmptyComponent={EmptyReservations}
      ListHeaderComponent={status === 'current' && pastTotal > 0 ? <HistoryLink count={pastTotal} /> : undefined}
      spacing={spacing.sm}
      // The current ones stand below a choice of views, which has a margin of its own.
      contentContainerStyle={{ padding: spacing.md, paddingTop: status === 'current' ? spacing.xs : spacing.md }}
      ListFooterComponentStyle={{ minHeight: 116, paddingBottom: bottom }}
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      onLayout={() => logEvent(amenitiesReservationTabEvent)}
      style={{ backgroundColor: colors.pageBackground }}
    />
  )
}

const AnimatedList = Animated.createAnimatedComponent(CardFlatList<ReservationRow>)

function HistoryLink({ count }: { count: number }) {
  const { spacing } = useTheme()
  const { navigate } = useNavigation()
  const { history, formatString } = localeStrings
  return (
    <PressableOpacity
      role="link"
      onPress={() => navigate('ReservationsHistoryList')}
      style={{ alignSelf: 'flex-end', paddingBottom: spacing.sm }}
    >
      <Typography
        {...plainText}
        variation="semibold.caption.large"
        color="primary"
        style={{ textDecorationLine: 'underline' }}
      >
        {formatString(history, count)}
      </Typography>
    </PressableOpacity>
  )
}

const EmptyReservations = () => (
  <EmptyState
    picture={<ReservationEmptyIllustration />}
    title={localeStrings.noReservationsTitle}
    text={localeStrings.noReservationsMessage}
  />
)
