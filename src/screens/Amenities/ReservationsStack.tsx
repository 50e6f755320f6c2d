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
  const { Navigator, Screen } = ReservationsNavigator
  const { reservation_details, review_details } = localeStrings
  return (
    <Navigator initialRouteName="AmenityDetail" screenOptions={getStackOptions(useTheme())}>
      <Screen name="AmenityDetail" component={AmenityDetail} getId={({ params }) => params.amenityId} />
      <Screen
        name="ReservationDetail"
        component={ReservationDetail}
        getId={({ params }) => params.reservationId}
        options={{ title: reservation_details }}
      />
      <Screen name="ReservationCreate" component={ReservationForm} />
      <Screen name="ReservationReview" component={ReservationReview} options={{ title: review_details }} />
      <Screen name="ReservationUpdate" component={ReservationForm} />
    </Navigator>
  )
}
