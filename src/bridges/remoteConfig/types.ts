/** Switches that the makers set from afar. */
export interface RemoteConfig {
  setDefaults: (defaults: Record<string, string | number | boolean>) => Promise<unknown>
  fetchAndActivate: () => Promise<unknown>
  /** The same past every cache; resolves to whether a value has changed. Rejects in a build without the service. */
  fetchAfresh: () => Promise<boolean>
  /** Every known value, fetched or default; a key without either reads as false, 0 and "". */
  getValue: (key: string) => RemoteValue
  getAll: () => Record<string, RemoteValue>
}

export interface RemoteValue {
  asBoolean: () => boolean
  asNumber: () => number
  asString: () => string
}
