import type { DeviceAttributeUpdate } from './records'
import type { DeviceStatus } from './status'

/** The command that brings a device to a status; nothing for a status that can't be commanded. */
export type DeviceStatusToAttributes = (status: DeviceStatus) => DeviceAttributeUpdate[] | undefined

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

function commands(states: Partial<Record<DeviceStatus, Record<string, string>>>): DeviceStatusToAttributes {
  return (status) => {
    const wanted = states[status]
    return wanted && Object.entries(wanted).map(([name, state]) => ({ name, state }))
  }
}
