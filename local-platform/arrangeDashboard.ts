import type { Platform } from './platform'
import { residents, units } from './seed/accounts'

/** Arranges Ben's dashboard by his lock: on a new one the news push it out of the window. */
export function putLockFirst({ world }: Platform) {
  const home = world.units.find(({ id }) => id === units.everything)
  const widgets = home?.devices.slice(0, 1).map(({ id }) => ({
    category: 'smart_home_devices' as const,
    type: 'device' as const,
    data: { id },
  }))
  const dashboard = { primaryWidgets: [], scenes: [], widgets: widgets ?? [] }
  home?.preferences.set(residents.ben.id, { version: 3, last_updated: new Date().toISOString(), dashboard })
}
