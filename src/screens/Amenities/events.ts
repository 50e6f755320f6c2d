import { analyticsEvent as event } from '../../utils/analytics'

export const viewAmenitiesTabEvent = event(
  'view_amenities_tab',
  'Resident tapped into the Amenities tab',
  'Community tab - Amenities',
)
export const amenitiesBrowseTabEvent = event(
  'amenities_browse_tab',
  'Resident tapped into the Amenities Browse tab',
  'Community tab - Browse Amenities Tab',
)
export const amenitiesReservationTabEvent = event(
  'amenities_reservations_tab',
  'Resident tapped into the Reservations tab',
  'Community tab - Amenity Reservations Tab',
)
export const amenitiesViewReservationEvent = event(
  'amenities_view_reservation',
  'Resident tapped into an existing Reservation',
  'Amenity Reservations Tab - Reservation Card',
)
export const amenitiesCancelReservationEvent = event(
  'amenities_cancel_reservation',
  'Resident canceled a reservation.',
  'Amenity Reservation Detail - Cancel Reservation Button',
)
export const amenitiesStartReservationEvent = event(
  'amenities_start_reservation',
  'Resident started an Amenity reservation.',
  'Amenity Detail - Reserve Amenity Button',
)
export const amenitiesCreateReservationEvent = event(
  'amenities_create_reservation',
  'Resident created an Amenity reservation.',
  'Amenity Reservation - Reservation Success',
)
export const amenitiesViewDetailEvent = event(
  'amenities_view_detail',
  'Resident tapped into an Amenity detail',
  'Browse Amenities - View Amenity Button',
)
