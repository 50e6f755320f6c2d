import { useQueryRefresh } from '@habitra/hooks'
import { Close } from '@habitra/icons'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { RefreshControl } from 'react-native'
import { useHeaderLeftButton } from '../../components/HeaderOptions'
import { RetryScreen } from '../../components/MessageScreen'
import type { ReservationRoutes } from '../../components/navigation'
import { listReservationsQueryKey, useReservationQuery } from '../../hooks/amenities'
import { getNewsOf } from '../../hooks/notifications'
import { useMarkResidentNotificationsRead } from '../../hooks/residentNotifications'
import { useCurrentUnitListType } from '../../hooks/units'
import { statusOf } from '../../utils/http'
import { a11y } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { ReservationView } from './ReservationView'
import { localeStrings } from './strings'
import { useGoBack } from './useGoBack'
import { useLeaveIf } from './useLeaveIf'

/** A reservation that the platform holds. Whoever opens it has read what reminded of it. */
export function ReservationDetail() {
  const { reservationId } = useRoute<RouteProp<ReservationRoutes, 'ReservationDetail'>>().params
  const unitId = useUnitId()
  const reservation = useReservationQuery({ unitId, reservationId })
  const refresh = useQueryRefresh(reservation)
  const goBack = useGoBack({ tab: 'ReservationsList' })
  useHeaderLeftButton({ icon: Close, 'aria-label': a11y.localeStrings.go_back_a11y_label, onPress: goBack })

  // Cancelled elsewhere, as by the desk, or with all amenities: nobody should rely on what was read before.
  const client = useQueryClient()
  const isOff = useCurrentUnitListType()?.amenities_enabled === false
  const isGone = isOff || statusOf(reservation.error) === 404
  const leave = () => {
    void client.invalidateQueries({ queryKey: listReservationsQueryKey({ unitId }) })
    goBack()
  }
  useLeaveIf(isGone, leave, localeStrings.reservationGone)

  useMarkResidentNotificationsRead(
    {
      unit_id: unitId ? [unitId] : [],
      event_type: getNewsOf('Reservations'),
      custom_data: { reservation_id: [reservationId] },
    },
    { enabled: unitId !== undefined },
  )
  if (!reservation.data && !isGone && (reservation.isError || reservation.isPaused))
    return <RetryScreen onRetry={() => void reservation.refetch()} />
  return <ReservationView reservation={reservation.data} refreshControl={<RefreshControl {...refresh} />} />
}
