import type { DeviceStateOptions, DeviceUIType } from '@habitra/device-kit'
import { device } from '../../utils/strings'
import { labelOptions } from './labelOptions'

type Limits = Pick<DeviceStateOptions, 'timeout' | 'debounceMutation'>

/** In milliseconds. What isn't here follows the kit: 15000 until a command counts as late, 350 between taps. */
const onlineLimits: Partial<Record<DeviceUIType, Limits>> = {
  lock: { timeout: 10_000 },
  garageDoor: { timeout: 45_000 },
  thermostat: { timeout: 15_000, debounceMutation: 1000 },
}

/** An unreachable device won't answer: its commands are late at once. */
const offlineLimits: typeof onlineLimits = {
  lock: { timeout: 0 },
  garageDoor: { timeout: 0 },
  thermostat: { timeout: 0, debounceMutation: 0 },
}

const kinds = Object.keys(labelOptions) as DeviceUIType[]

/** How long each kind may take, and what is said when it takes longer or refuses. */
export function getDeviceStateOptions(mode: 'online' | 'offline') {
  const limits = mode === 'online' ? onlineLimits : offlineLimits
  const messages = {
    timeoutMessage: device.localeStrings.device_timeout_message,
    failureMessage: device.localeStrings.device_failure_message,
  }
  return Object.fromEntries(kinds.map((kind) => [kind, { ...limits[kind], ...messages }])) as Record<
    DeviceUIType,
    DeviceStateOptions
  >
}
