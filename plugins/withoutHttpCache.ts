import { withAppDelegate, withMainApplication, type ConfigPlugin } from 'expo/config-plugins'
import { insertCode } from './insertCode'

const android = `    // Replies hold door codes, names and addresses: none stays on the phone, not even of an earlier version.
    cacheDir.resolve("http-cache").deleteRecursively()`

const ios = `    // Replies hold door codes, names and addresses: none stays on the phone, not even of an earlier version.
    URLCache.shared.removeAllCachedResponses()
    URLCache.shared = PhotoCache(memoryCapacity: 50_000_000, diskCapacity: 0)`

const photoCache = `// Holds photos, and no other reply, while the app runs: they would be loaded anew each time they show.
final class PhotoCache: URLCache, @unchecked Sendable {
  override func storeCachedResponse(_ cachedResponse: CachedURLResponse, for dataTask: URLSessionDataTask) {
    guard cachedResponse.response.mimeType?.hasPrefix("image/") == true else { return }
    super.storeCachedResponse(cachedResponse, for: dataTask)
  }
}
`

/** Switches off the HTTP cache that the toolkit gives the phones, and removes what is in it. */
const withoutHttpCache: ConfigPlugin = (config) => {
  const tag = 'without HTTP cache'
  const onAndroid = insertCode({ tag, code: android, anchor: /super\.onCreate\(\)/, offset: 1 })
  const onIPhone = insertCode(
    { tag, code: ios, anchor: /\) -> Bool \{/, offset: 1 },
    { tag: 'photos', code: photoCache, anchor: /^class ReactNativeDelegate/ },
  )
  return withAppDelegate(withMainApplication(config, onAndroid), onIPhone)
}

export default withoutHttpCache
