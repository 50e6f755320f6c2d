import type { RemoteValue } from './types'

/** Converts texts the way the service does. */
export const remoteValue = (value: string | number | boolean = ''): RemoteValue => ({
  asBoolean: () => ['1', 'true', 't', 'yes', 'y', 'on'].includes(String(value).toLowerCase()),
  asNumber: () => Number(value) || 0,
  asString: () => String(value),
})
