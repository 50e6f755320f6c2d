/*
 * Picks out the devices with one id; an undefined id gives an empty list.
 */
import type { DeviceRecord } from '@habitra/device-kit'

export const filterDevicesById = ({ devices, id }: { devices: DeviceRecord[]; id: number | undefined }) =>
  devices.filter((device) => device.id === id)
