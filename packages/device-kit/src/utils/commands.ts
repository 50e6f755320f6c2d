import type { DeviceAttributeUpdate } from './records'
import type { DeviceStatus } from './status'

export const deviceGarageDoorStatusToAttributes = commands({ open: { open: 'true' }, closed: { open: 'false' } })

export const deviceLockStatusToAttributes = commands({ locked: { locked: 'true' }, unlocked: { locked: 'false' } })

export const deviceSwitchStatusToAttributes = commands({ on: { on: 'true' }, off: { on: 'false' } })

/** The valve takes both its attributes with every command. */
export const deviceFlowSensorStatusToAttributes = commands({
  leakOpen: { open: 'true', leak: 'true' },
  leakClosed: { open: 'false', leak: 'true' },
  noLeakClosed: { open: 'false', leak: 'false' },
  noLeakOpen: { open: 'true', leak: 'false' },
})

/** The command that brings a device to a status; nothing for a status that can't be commanded. */
function commands<Commanded extends DeviceStatus>(states: Record<Commanded, Record<string, string>>) {
  const lists: Partial<Record<DeviceStatus, Record<string, string>>> = states

  function toAttributes(status: Commanded): DeviceAttributeUpdate[]
  function toAttributes(status: DeviceStatus): DeviceAttributeUpdate[] | undefined
  function toAttributes(status: DeviceStatus) {
    const wanted = lists[status]
    return wanted && Object.entries(wanted).map(([name, state]) => ({ name, state }))
  }
  return toAttributes
}
