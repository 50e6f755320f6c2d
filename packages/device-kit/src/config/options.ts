import type { DeviceLabelsByKind } from './labels'

export type DeviceCardSize = 'small' | 'large'

/** How one device, or all of a kind, take commands and what they say. */
export type DeviceStateOptions = {
  /** Milliseconds until a command counts as late, 15000 when not set; with 0 it is late at once. */
  timeout?: number
  /** Milliseconds in which a further command replaces the last one; 350 when not set or 0, no wait with false. */
  debounceMutation?: number | false
  timeoutMessage?: string
  failureMessage?: string
  labels?: DeviceLabelsByKind
  /** Detail views show the badge without its animations. */
  isBadgeStatic?: boolean
  /** With `isBadgeStatic`, a thermostat shows its detailed picture. */
  isBadgeDetail?: boolean
}
