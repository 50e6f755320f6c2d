import { useTheme } from '@habitra/native-ui'
import { createStackNavigator, getStackOptions, type ReservationRoutes } from '../../components/navigation'
import { AmenityDetail } from './AmenityDetail'
import { ReservationDetail } from './ReservationDetail'
import { ReservationForm } from './ReservationForm'
import { ReservationReview } from './ReservationReview'
import { localeStrings } from './strings'

const ReservationsNavigator = createStackNavigator<ReservationRoutes>()

/** One amenity and the way to reserve it, or one reservation and what can be done with it. */
export function ReservationsStack() {
  const { Navigator, drawScreens } = ReservationsNavigator
  const { reservation_details, review_details } = localeStrings
  return (
    <Navigator initialRouteName="AmenityDetail" screenOptions={getStackOptions(useTheme())}>
      {drawScreens({
        AmenityDetail: { getId: ({ params }) => params.amenityId, component: AmenityDetail },
        ReservationDetail: {
          title: reservation_details,
          getId: ({ params }) => params.reservationId,
          component: ReservationDetail,
        },
        ReservationCreate: { component: ReservationForm },
        ReservationReview: { title: review_details, component: ReservationReview },
        ReservationUpdate: { component: ReservationForm },
      })}
    </Navigator>
  )
}
