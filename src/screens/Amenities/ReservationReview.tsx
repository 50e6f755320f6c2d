import { ChevronLeft } from '@habitra/icons'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useHeaderLeftButton } from '../../components/HeaderOptions'
import type { ReservationRoutes } from '../../components/navigation'
import { useKeptOpen } from '../../hooks/useKeptOpen'
import { a11y } from '../../utils/strings'
import { ReservationView } from './ReservationView'
import { useGoBack } from './useGoBack'

/** Shows what has been chosen before it is sent. */
export function ReservationReview() {
  const { reservation } = useRoute<RouteProp<ReservationRoutes, 'ReservationReview'>>().params
  // The chosen time would be lost.
  useKeptOpen()
  useHeaderLeftButton({
    icon: ChevronLeft,
    'aria-label': a11y.localeStrings.go_back_a11y_label,
    onPress: useGoBack(),
  })
  return <ReservationView reservation={reservation} />
}
