import { answer } from '../standIn'
import type { RemoteConfig } from './types'
import { remoteValue } from './value'

let defaults: Record<string, string | number | boolean> = {}
const values = () => ({ ...defaults, ...answer('remoteConfig') })

export const remoteConfig: RemoteConfig = {
  setDefaults: async (values) => {
    defaults = values
  },
  fetchAndActivate: async () => undefined,
  getValue: (key) => remoteValue(values()[key]),
  getAll: () => Object.fromEntries(Object.entries(values()).map(([key, value]) => [key, remoteValue(value)])),
}
