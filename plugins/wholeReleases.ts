import { withGradleProperties, type ConfigPlugin } from 'expo/config-plugins'

const settings = {
  // Three libraries don't say which of their classes have to stay. Shrinking can go on once a release without them has been
  // tried on a phone.
  'android.enableMinifyInReleaseBuilds': 'false',
  // The library for calls at the door names a set of rules that the build tools otherwise refuse, even unused.
  'android.r8.proguardAndroidTxt.disallowed': 'false',
}

/** Android's releases keep all of their code. */
const wholeReleases: ConfigPlugin = (config) =>
  withGradleProperties(config, (gradle) => {
    const others = gradle.modResults.filter((entry) => entry.type !== 'property' || !(entry.key in settings))
    const own = Object.entries(settings).map(([key, value]) => ({ type: 'property' as const, key, value }))
    gradle.modResults = [...others, ...own]
    return gradle
  })

export default wholeReleases
