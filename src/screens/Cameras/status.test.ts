import { labelRingDevice, type RingRecord } from '../../utils/ring'
import { getRingDeviceControlUiProperties } from './status'

test.each<[Omit<RingRecord, 'id'>, string, string, string | undefined]>([
  [{ alerts: { connection: 'online' }, battery_life: 29 }, 'ONLINE', 'success', 'error'],
  [{ alerts: { connection: 'offline' }, battery_life: '30' }, 'OFFLINE', 'error', 'warning'],
  [{ alerts: { connection: 'ringing' }, battery_life: 50 }, 'UNKNOWN', 'warning', 'success'],
  [{ battery_life: 'full' }, 'UNKNOWN', 'warning', undefined],
])('a camera with %j', (record, status, statusColor, batteryColor) => {
  const device = labelRingDevice({ id: 1, ...record })
  expect(getRingDeviceControlUiProperties(device)).toEqual({ status, statusColor, batteryColor })
})
