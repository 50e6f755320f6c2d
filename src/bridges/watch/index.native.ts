import { listen, ownModule } from '../ownModule'
import type { Watch } from './types'

interface WatchModule {
  login: (email: string, password: string) => void
  setUnit: (unitId: number, deviceIds: number[]) => void
  logout: () => void
}

const module = ownModule<WatchModule>('WatchModule')

export const watch: Watch = {
  login: ({ email, password }) => module?.login(email, password),
  setUnit: ({ unitId, deviceIds }) => module?.setUnit(unitId, deviceIds),
  logout: () => module?.logout(),
  onAnalyticsEvent: (listener) => listen(module, 'analytics_event', listener),
}
