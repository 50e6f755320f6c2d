import { localise } from '../../utils/localeStrings'
import type { RingDevice, RingDeviceType } from '../../utils/ring'

/** The same in both languages. */
export const readableRingDeviceTypes: Record<RingDeviceType, string> = {
  doorbell: 'Doorbell',
  peephole: 'Peep Hole',
  spotlight: 'Spotlight',
  floodlight: 'Floodlight',
  stickup: 'Stickup',
  unknown: 'Device',
}

/** A camera that an earlier version of the app has stored can be of a type that this one doesn't know. */
export const getReadableDeviceType = (device?: Partial<Pick<RingDevice, 'type'>>) =>
  `Ring ${readableRingDeviceTypes[device?.type ?? 'unknown'] ?? readableRingDeviceTypes.unknown}`

const activityKinds = localise(
  { ding: 'Ring', motion: 'Motion', on_demand: 'Live View' },
  { ding: 'Ring', motion: 'Movimiento', on_demand: 'Vista en Vivo' },
)

export const getReadableActivityKind = (kind: string) =>
  kind === 'ding' || kind === 'motion' || kind === 'on_demand' ? activityKinds[kind] : '-'
