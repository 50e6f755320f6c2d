import type { DeviceAttributeUpdate, DeviceRecord } from '@habitra/device-kit'
import { isEqual } from '@habitra/utils'
import { deviceAttributeToApiAttribute, filterAttributeMatches } from '../devices'

/** The away values of each type of device. */
export type AwayUpdates = Record<string, DeviceAttributeUpdate[] | undefined>

/** Changes by the id of their device. */
export type Patches = Record<string, DeviceAttributeUpdate[] | undefined>

/** A push of the unit's channel: one attribute of one device reads otherwise. */
export interface AttributePush {
  device_id?: number
  name: string
  last_read_state: string
}

/** What each device still has to change. Devices at their away values are left out. */
export function getPatchesTodo({ devices, updates }: { devices: DeviceRecord[]; updates: AwayUpdates }) {
  const patches: Patches = {}
  for (const { id, type, attributes } of devices) {
    // A device that still reads its away value may be about to leave it.
    const readings = (attributes ?? []).flatMap((attribute) =>
      attribute.pending_state ? [attribute, { ...attribute, last_read_state: attribute.pending_state }] : attribute,
    )
    const comparable = readings.map(deviceAttributeToApiAttribute)
    const missing = filterAttributeMatches({ attributes: comparable, newAttributes: updates[type] })
    if (missing?.length) patches[id] = missing
  }
  return patches
}

/** Reports a push that confirms one of the patches, with all that its device has confirmed so far. */
export function onAttributeChange({
  resp: { device_id, name, last_read_state },
  onFoundUpdate,
  patchesDone,
  patchesTodo,
}: {
  resp: AttributePush
  onFoundUpdate: (confirmed: Patches) => void
  patchesDone: Patches
  patchesTodo: Patches
}) {
  if (!device_id || name === 'notifications') return
  const update = { name, state: last_read_state }
  if (!patchesTodo[device_id]?.some((patch) => isEqual(patch, update))) return
  onFoundUpdate({ [device_id]: [...(patchesDone[device_id] ?? []), update] })
}

/** Whether the same devices have the same changes; order and repetition don't count. */
export function patchesAreEqual(first: Patches, second: Patches) {
  const ids = Object.keys({ ...first, ...second })
  return ids.every((id) => first[id] && second[id] && isEqual(settled(first[id]), settled(second[id])))
}

const settled = (updates: DeviceAttributeUpdate[]) =>
  sortDeviceAttributeUpdates(
    updates.filter((update, index) => !updates.slice(0, index).some((earlier) => isEqual(earlier, update))),
  )

export const sortDeviceAttributeUpdates = (updates: DeviceAttributeUpdate[]) =>
  [...updates].sort((a, b) => a.name.localeCompare(b.name))
