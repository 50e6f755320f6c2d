import { Close } from '@habitra/icons'
import { useHeaderLeftButton } from '../../components/HeaderOptions'
import { a11y } from '../../utils/strings'
import { ReservationsList } from './ReservationsList'
import { useGoBack } from './useGoBack'

/** The reservations that are over. */
export function ReservationsHistoryList() {
  useHeaderLeftButton({
    icon: Close,
    'aria-label': a11y.localeStrings.go_back_a11y_label,
    onPress: useGoBack({ tab: 'ReservationsList' }),
  })
  return <ReservationsList status="past" />
}
