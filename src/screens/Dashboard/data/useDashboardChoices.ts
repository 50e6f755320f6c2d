import { useUnitDevicesQuery } from '../../../hooks/devices'
import { useHasAnyDevice } from '../../../hooks/persona'
import { useShownRingDevices } from '../../../hooks/ring'
import { useUserPreferences } from '../../../hooks/userPreferences'
import type { DashboardWidget } from '../../../utils/userPreferences'
import { getAllWidgets, showPreferredDashboardWidgets } from './filters'
import { useOffer } from './useOffer'

/** The widgets that the resident has chosen, undefined until they were read, and all that the unit could show. */
export function useFilteredDashboardWidgets() {
  const { data: preferences } = useUserPreferences()
  const { data: devices } = useUnitDevicesQuery()
  const cameras = useShownRingDevices()
  const offer = useOffer()
  const offeredDevices = useHasAnyDevice() ? devices : undefined
  const onlyListed = (widgets: DashboardWidget[]) => showPreferredDashboardWidgets(widgets, { devices, cameras })
  return {
    preferredDashboardWidgets: preferences && onlyListed(preferences.dashboard.widgets),
    /** Leaves out the widgets whose device or camera isn't among those that were read. */
    onlyListed,
    // Scenes set devices: they are offered together.
    allWidgets: getAllWidgets({ ...offer, scenes_list: Boolean(offeredDevices) }, { devices: offeredDevices, cameras }),
  }
}
