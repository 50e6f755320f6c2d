import type { DeviceState } from '../hooks/deviceReducer'
import { deviceDesiredAttributesMergeToAttributes } from '../utils/attributes'
import { deviceFlowSensorStatusToAttributes } from '../utils/commands'
import type { DeviceAttributeUpdate } from '../utils/records'
import { deviceFlowSensorAttributesToStatus, type DeviceStatus } from '../utils/status'

type Turns = Partial<Record<DeviceStatus, Parameters<typeof deviceFlowSensorStatusToAttributes>[0]>>

const turns: Record<'open' | 'closed', Turns> = {
  open: { leakClosed: 'leakOpen', noLeakClosed: 'noLeakOpen', unknown: 'noLeakOpen' },
  closed: { leakOpen: 'leakClosed', noLeakOpen: 'noLeakClosed', unknown: 'noLeakClosed' },
}

/**
 * Turns the valve from where it is about to be, not from where it was last read: whoever presses Open and then Close
 * wants the water off, though the valve hasn't answered yet. Nothing for a valve that is there already, unless that
 * reading is out of date, or an earlier command, which the card has given up, may still turn it. One that can't be read is
 * turned in any case.
 */
export const turnValve =
  (position: keyof typeof turns) =>
  (state: DeviceState, isReadingCurrent: boolean): DeviceAttributeUpdate[] => {
    const { currentAttributes, desiredAttributes, unansweredAttributes, isOnline } = state
    const attributes = deviceDesiredAttributesMergeToAttributes({
      currentAttributes,
      desiredAttributes: desiredAttributes ?? [],
    })
    const status = deviceFlowSensorAttributesToStatus({ attributes, isOnline, temperatureScale: 'fahrenheit' })
    const mayStillTurn = !desiredAttributes && (unansweredAttributes || !isReadingCurrent)
    const target = turns[position][status] ?? (mayStillTurn && status)
    return target ? (deviceFlowSensorStatusToAttributes(target) ?? []) : []
  }
