import { NativeModules } from 'react-native'

/**
 * A Firebase service. None in a build without Firebase's native part, nor in one without the project's key file, where
 * asking for it throws. `get` names the library itself: its code then runs only where there is something for it.
 */
export function optionalService<Service>(get: () => Service): Service | undefined {
  if (!NativeModules.RNFBAppModule) return undefined
  try {
    return get()
  } catch {
    return undefined // The app runs without it; whoever builds with a key file sees the service at work.
  }
}
