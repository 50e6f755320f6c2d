/*
 * Splits devices into single ones and groups by type, and joins both into one list in which the
 * groups come last. A group takes its type as its id.
 */
import type { DeviceRecord } from '@habitra/device-kit'

/** The device types that are shown together as one entry. */
export const DEVICE_GROUP_TYPES = ['sensor_notification']

interface DeviceGroup {
  id: string
  groupId: string
  devices: DeviceRecord[]
}

export function splitDevicesAndGroups(devices: DeviceRecord[]) {
  const individualDevices: DeviceRecord[] = []
  const groups: Record<string, DeviceRecord[]> = {}
  for (const device of devices) {
    // A group's list is made with its first device, so there are no empty groups.
    if (DEVICE_GROUP_TYPES.includes(device.type)) (groups[device.type] ??= []).push(device)
    else individualDevices.push(device)
  }
  return { individualDevices, groups }
}

export function devicesAndGroupsFlatMap(devices: DeviceRecord[]): (DeviceRecord | DeviceGroup)[] {
  const { individualDevices, groups } = splitDevicesAndGroups(devices)
  const entries = Object.entries(groups).map(([type, members]) => ({ id: type, groupId: type, devices: members }))
  return [...individualDevices, ...entries]
}

/**
 * Works as long as a device record has no `groupId` itself.
 */
export const isDeviceGroup = (item: DeviceRecord | DeviceGroup): item is DeviceGroup => 'groupId' in item
