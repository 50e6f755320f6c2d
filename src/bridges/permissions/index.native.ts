import { Platform } from 'react-native'
import { check, openSettings, request, requestNotifications } from 'react-native-permissions'
import type { PermissionNames, Permissions } from './types'

export type { PermissionStatus } from './types'

export const permissions: Permissions = {
  check,
  request,
  requestNotifications: () => requestNotifications(['alert', 'badge', 'sound']),
  openSettings: () => openSettings(),
}

export const { cameraPermission, photosPermission, contactsPermission }: PermissionNames =
  Platform.OS === 'ios'
    ? {
        cameraPermission: 'ios.permission.CAMERA',
        photosPermission: 'ios.permission.PHOTO_LIBRARY',
        contactsPermission: 'ios.permission.CONTACTS',
      }
    : {
        cameraPermission: 'android.permission.CAMERA',
        photosPermission:
          Number(Platform.Version) >= 33
            ? 'android.permission.READ_MEDIA_IMAGES'
            : 'android.permission.READ_EXTERNAL_STORAGE',
        contactsPermission: 'android.permission.READ_CONTACTS',
      }
