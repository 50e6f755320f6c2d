import { useUnitDevicesQuery } from '../../../hooks/devices'
import {
  useHasAmenities,
  useHasAnyBLEAccess,
  useHasAnyDevice,
  useHasPinAccess,
  useHasRentPay,
  useHasRing,
  useUnitHasCommunityBroadcast,
  useUnitHasPackages,
  useUnitHasServiceRequests,
} from '../../../hooks/persona'
import { useResidentSecuritySupported } from '../../../hooks/property'
import { useShownRingDevices } from '../../../hooks/ring'
import { useUserPreferences } from '../../../hooks/userPreferences'
import type { DashboardWidget } from '../../../utils/userPreferences'
import { getAllWidgets, showPreferredDashboardWidgets } from './filters'

/** The widgets that the resident has chosen, undefined until they were read, and all that the unit could show. */
export function useFilteredDashboardWidgets() {
  const { data: preferences } = useUserPreferences()
  const { data: devices } = useUnitDevicesQuery()
  const cameras = useShownRingDevices()
  const hasAnyDevice = useHasAnyDevice()
  const hasRingDevice = useHasRing()
  const hasAnyBle = useHasAnyBLEAccess()
  const widgetFlags = {
    hasUnitDevice: devices && hasAnyDevice,
    residentSecuritySupported: useResidentSecuritySupported(),
    hasPinAccess: useHasPinAccess(),
    hasBroadcastMessages: useUnitHasCommunityBroadcast(),
    hasServiceRequests: useUnitHasServiceRequests(),
    hasRentPay: useHasRentPay(),
    hasPackages: useUnitHasPackages(),
    hasAmenities: useHasAmenities(),
  }
  const onlyListed = (widgets: DashboardWidget[]) => showPreferredDashboardWidgets(widgets, { devices, cameras })
  return {
    preferredDashboardWidgets: preferences && onlyListed(preferences.dashboard.widgets),
    /** Leaves out the widgets whose device or camera isn't among those that were read. */
    onlyListed,
    allWidgets: getAllWidgets({ ...widgetFlags, hasAnyBle }, { devices, cameras }),
    widgetFlags: { ...widgetFlags, hasAnyDevice, hasRingDevice },
  }
}
