import { Platform } from 'react-native'
import {
  check,
  checkMultiple,
  openSettings,
  request,
  requestMultiple,
  requestNotifications,
} from 'react-native-permissions'
import type { PermissionNames, Permissions } from './types'

export type { PermissionStatus } from './types'

export const permissions: Permissions = {
  check,
  request,
  checkAll: async (asked) => {
    const statuses = await checkMultiple([...asked])
    return asked.map((permission) => statuses[permission])
  },
  requestAll: async (asked) => {
    const statuses = await requestMultiple([...asked])
    // While Bluetooth is off an iPhone calls it unavailable, whatever its owner has just answered.
    return Promise.all(asked.map((name) => (statuses[name] === 'unavailable' ? check(name) : statuses[name])))
  },
  requestNotifications: () => requestNotifications(['alert', 'badge', 'sound']),
  openSettings: () => openSettings(),
}

export const {
  cameraPermission,
  microphonePermission,
  photosPermission,
  contactsPermission,
  bluetoothPermissions,
}: PermissionNames =
  Platform.OS === 'ios'
    ? {
        cameraPermission: 'ios.permission.CAMERA',
        microphonePermission: 'ios.permission.MICROPHONE',
        photosPermission: 'ios.permission.PHOTO_LIBRARY',
        contactsPermission: 'ios.permission.CONTACTS',
        bluetoothPermissions: ['ios.permission.BLUETOOTH'],
      }
    : {
        cameraPermission: 'android.permission.CAMERA',
        microphonePermission: 'android.permission.RECORD_AUDIO',
        photosPermission: 'android.permission.READ_EXTERNAL_STORAGE',
        contactsPermission: 'android.permission.READ_CONTACTS',
        // Older phones take the search for a lock for one for the place.
        bluetoothPermissions:
          Number(Platform.Version) > 30
            ? ['android.permission.BLUETOOTH_SCAN', 'android.permission.BLUETOOTH_CONNECT']
            : ['android.permission.ACCESS_FINE_LOCATION'],
      }
