import {
  useHasAmenities,
  useHasAnyBLEAccess,
  useHasAnyDevice,
  useHasPinAccess,
  useHasRentPay,
  useUnitHasCommunityBroadcast,
  useUnitHasPackages,
  useUnitHasServiceRequests,
} from '../../../hooks/persona'
import { useResidentSecuritySupported } from '../../../hooks/property'
import type { SingleWidgetType } from '../../../utils/userPreferences'

export type Offer = Record<SingleWidgetType, boolean>

/** Which widgets the current home has something for, in the editor's order, beside those of its devices and cameras. */
export const useOffer = (): Offer => ({
  scenes_list: useHasAnyDevice(),
  home_security: useResidentSecuritySupported(),
  my_access: useHasPinAccess(),
  access_pass: useHasAnyBLEAccess(),
  broadcast_messages: useUnitHasCommunityBroadcast(),
  service_requests: useUnitHasServiceRequests(),
  rent_pay: useHasRentPay(),
  packages: useUnitHasPackages(),
  amenities: useHasAmenities(),
})
