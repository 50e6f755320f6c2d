import type { Platform } from './platform'
import { residents, units } from './seed/accounts'

/**
 * Leaves only these on Ben's dashboard, kinds of devices or other widgets, in this order: on a new one the news push them
 * out of the window.
 */
export function arrangeDashboard({ world }: Platform, ...kinds: string[]) {
  const home = world.units.find(({ id }) => id === units.everything)
  const widgets = kinds.map((kind) => {
    const device = home?.devices.find(({ type }) => type === kind)
    return {
      category: 'smart_home_devices',
      ...(device ? { type: 'device', data: { id: device.id } } : { type: kind }),
    }
  })
  const dashboard = { primaryWidgets: [], scenes: [], widgets }
  home?.preferences.set(residents.ben.id, { version: 3, last_updated: new Date().toISOString(), dashboard })
}
