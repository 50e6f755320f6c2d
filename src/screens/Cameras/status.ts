import type { RingDevice } from '../../utils/ring'
import { common } from '../../utils/strings'

type StatusColor = 'success' | 'warning' | 'error'

const colors = { ONLINE: 'success', OFFLINE: 'error', UNKOWN: 'warning' } as const

/** Whether the camera can be reached. */
export function ringDeviceStatus({ alerts }: RingDevice): { status: keyof typeof colors; label: string } {
  const { online_caps, offline_caps, unknown_caps } = common.localeStrings
  const connection = String(alerts?.connection)
  if (connection === 'online') return { status: 'ONLINE', label: online_caps }
  if (connection === 'offline') return { status: 'OFFLINE', label: offline_caps }
  return { status: 'UNKOWN', label: unknown_caps }
}

export function getRingDeviceControlUiProperties(device: RingDevice) {
  const { status, label } = ringDeviceStatus(device)
  return { status: label, statusColor: colors[status], batteryColor: getBatteryColor(Number(device.battery_life)) }
}

function getBatteryColor(level: number): StatusColor | undefined {
  if (Number.isNaN(level)) return undefined
  if (level < 30) return 'error'
  return level < 50 ? 'warning' : 'success'
}
