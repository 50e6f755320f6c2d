import type { Permission } from 'react-native-permissions'

/* What Android 13 and later call the permissions, as the browser and the tests do. */

export const cameraPermission: Permission = 'android.permission.CAMERA'
export const microphonePermission: Permission = 'android.permission.RECORD_AUDIO'
/** Android 13 and later don't need it: their own picker hands over the chosen photos alone. */
export const photosPermission: Permission = 'android.permission.READ_EXTERNAL_STORAGE'
export const contactsPermission: Permission = 'android.permission.READ_CONTACTS'
export const bluetoothPermissions: readonly Permission[] = [
  'android.permission.BLUETOOTH_SCAN',
  'android.permission.BLUETOOTH_CONNECT',
]
