export { DashboardRentPayWidget } from './DashboardRentPayWidget'
export { RentPayIcon, RentPayIconDark, RentPayIconLight } from './RentPayIcon'
export { useRentPayUrl } from './useRentPayUrl'
