import { answer, record } from '../standIn'
import type { PermissionNames, Permissions } from './types'

export type { PermissionStatus } from './types'

/** A browser asks by itself, when it comes to it. */
export const permissions: Permissions = {
  check: async (permission) => answer('permissions')?.[permission] ?? 'granted',
  request: async (permission) => {
    record('permissions.request', permission)
    return answer('permissions')?.[permission] ?? 'granted'
  },
  requestNotifications: async () => record('permissions.requestNotifications'),
  openSettings: async () => record('permissions.openSettings'),
}

export const { cameraPermission, photosPermission }: PermissionNames = {
  cameraPermission: 'android.permission.CAMERA',
  photosPermission: 'android.permission.READ_MEDIA_IMAGES',
}
