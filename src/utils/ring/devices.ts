import { hasNumericId, readableRecords, toText } from '../readableRecords'
import type { RingDevice, RingDevicesReply, RingDeviceType, RingRecord } from './types'

/** The maker's codes, by the type that the app shows. Types stand in the order of the lists. */
const kinds: Record<RingDeviceType, readonly string[]> = {
  doorbell: [
    'jbox_v1',
    'doorbell_v3',
    'doorbell_v4',
    'doorbell_v5',
    'doorbell_oyster',
    'doorbell_scallop',
    'doorbell_scallop_lite',
    'doorbell',
    'doorbot',
    'lpd_v1',
    'lpd_v2',
    'cocoa_doorbell',
    'cocoa_doorbell_v2',
    'cocoa_doorbell_v3',
    'df_doorbell_clownfish',
    'doorbell_graham_cracker',
  ],
  peephole: ['peephole', 'doorbell_portal'],
  stickup: [
    'cocoa_camera',
    'stickup_cam',
    'stickup_cam_v3',
    'stickup_cam_elite',
    'stickup_cam_lunar',
    'stickup_cam_mini',
  ],
  spotlight: ['spotlight', 'spotlightw_v2', 'hp_cam_v2', 'stickup_cam_v4'],
  floodlight: ['floodlight', 'floodlight_v1', 'floodlight_v2', 'hp_cam_v1'],
  unknown: [],
}
const types = Object.keys(kinds) as RingDeviceType[]

export const findRingDeviceType = ({ kind = '' }: Pick<RingRecord, 'kind'>): RingDeviceType =>
  types.find((type) => kinds[type].includes(kind)) ?? 'unknown'

export const labelRingDevice = (record: RingRecord): RingDevice => ({
  ...record,
  id: Number(record.id),
  description: toText(record.description),
  battery_life: typeof record.battery_life === 'object' ? undefined : record.battery_life,
  isRingDevice: true,
  type: findRingDeviceType(record),
})

export const labelRingDevices = (records: RingRecord[]) => records.map(labelRingDevice)

/** All devices of the reply in one list. */
export function coalesceRingDevices(reply: RingDevicesReply | undefined): RingDevice[] {
  const { alarms, chimes, authorized_doorbells, doorbells, stickup_cams } = reply?.devices ?? {}
  const records = [alarms, chimes, authorized_doorbells, doorbells, stickup_cams].flatMap((list) => list ?? [])
  return labelRingDevices(readableRecords('cameras', records, hasNumericId))
}

export const orderRingDevices = (devices: RingDevice[]) => types.flatMap((type) => filterAndOrder(devices, type))

/** The devices of one type by name: by character code, capitals before small letters, unnamed ones last. */
export const filterAndOrder = (devices: RingDevice[], type: RingDeviceType) =>
  devices
    .filter((device) => device.type === type)
    .sort(({ description: one }, { description: other }) => {
      if (one === other) return 0
      if (one === undefined || other === undefined) return one === undefined ? 1 : -1
      return one < other ? -1 : 1
    })

export const isRingDevice = (device: object | null | undefined): device is RingDevice =>
  Boolean(device && 'isRingDevice' in device && device.isRingDevice)
