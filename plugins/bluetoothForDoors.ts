import { withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins'

/** What a permission is asked for, or up to which Android. */
const limits: Record<string, object> = {
  // Otherwise Android 12 and later show no lock to an app that may not know the place.
  'android.permission.BLUETOOTH_SCAN': { 'android:usesPermissionFlags': 'neverForLocation' },
  // Later ones ask for Bluetooth itself.
  'android.permission.ACCESS_FINE_LOCATION': { 'android:maxSdkVersion': '30' },
}

/** Bluetooth finds locks, never the place where the phone is. */
const bluetoothForDoors: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    for (const { $ } of mod.modResults.manifest['uses-permission'] ?? []) Object.assign($, limits[$['android:name']])
    return mod
  })

export default bluetoothForDoors
