export {
  amenityQuery,
  getAmenityAvailabilityQueryKey,
  getAmenityQueryKey,
  getReservationQueryKey,
  listAmenitiesQueryKey,
  listReservationsQueryKey,
  useAmenityAvailabilityQuery,
  useAmenityQueries,
  useAmenityQuery,
  useListAmenitiesQuery,
  useListReservationsQuery,
  useReservationQuery,
} from './queries'
export { useReservations } from './useReservations'
