import { answer } from '../standIn'
import type { RemoteConfig } from './types'
import { remoteValue } from './value'

type Values = Record<string, string | number | boolean>

let defaults: Values = {}
let latest = JSON.stringify(answer('remoteConfig'))
const values = (): Values => ({ ...defaults, ...answer('remoteConfig') })

export const remoteConfig: RemoteConfig = {
  setDefaults: async (values) => {
    defaults = values
  },
  fetchAndActivate: async () => undefined,
  fetchAfresh: async () => {
    const fetched = JSON.stringify(answer('remoteConfig'))
    if (!fetched) throw new Error('Nobody plays the remote configuration')
    const hasChanged = fetched !== latest
    latest = fetched
    return hasChanged
  },
  getValue: (key) => remoteValue(values()[key]),
  getAll: () => Object.fromEntries(Object.entries(values()).map(([key, value]) => [key, remoteValue(value)])),
}
