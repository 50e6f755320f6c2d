export {
  ReservationError,
  useCreateReservationMutation,
  useDeleteReservationMutation,
  useUpdateReservationMutation,
} from './mutations'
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
export { useReservationOptions } from './useReservationOptions'
export { useReservationTimes } from './useReservationTimes'
export { useScheduleDescriptors } from './useScheduleDescriptors'
