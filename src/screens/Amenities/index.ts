export { Amenities } from './Amenities'
export { ReservationsHistoryList } from './ReservationsHistoryList'
export { ReservationsStack } from './ReservationsStack'
