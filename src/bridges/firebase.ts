import { NativeModules } from 'react-native'

/**
 * A Firebase service, undefined in a build without Firebase's native part or the project's key file. Only `get` may
 * touch the library: its code can't run without the native part.
 */
export function optionalService<Service>(get: () => Service): Service | undefined {
  if (!NativeModules.RNFBAppModule) return undefined
  try {
    return get()
  } catch {
    return undefined // The library throws without the key file: the app then runs without the service.
  }
}
