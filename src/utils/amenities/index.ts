export {
  createReservation,
  deleteReservation,
  getAmenity,
  getAmenityAvailability,
  getReservation,
  listAmenities,
  listReservations,
  updateReservation,
  type OneAmenity,
  type OneReservation,
  type ReservationChange,
  type ReservationStatus,
} from './api'
export type { Amenity, AmenityAvailability, AmenityReservation, AmenityScheduleHours, ReservationDraft } from './types'
