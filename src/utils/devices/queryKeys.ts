/** Begins the key of every unit's device list. */
export const devicesQueryKey = ['devices'] as const

export const getUnitDevicesQueryKey = (unitId: number | undefined) => [...devicesQueryKey, { unitId }] as const
