import { withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins'

/**
 * Bluetooth finds locks, never the place where the phone is. Otherwise Android 12 and later show no lock to an app that
 * may not know the place.
 */
const bluetoothForDoors: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const permissions: { $: Record<string, string> }[] = mod.modResults.manifest['uses-permission'] ?? []
    for (const { $ } of permissions)
      if ($['android:name'] === 'android.permission.BLUETOOTH_SCAN')
        $['android:usesPermissionFlags'] = 'neverForLocation'
    return mod
  })

export default bluetoothForDoors
