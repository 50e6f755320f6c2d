import { useCurrentUnitListType } from '../../hooks/units'

/** Where the residents of the current unit's community pay their rent; empty where they can't. */
export const useRentPayUrl = () => useCurrentUnitListType()?.group.rent_pay_url ?? ''
