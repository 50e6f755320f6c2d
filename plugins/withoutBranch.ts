import { withPodfile, withSettingsGradle, type ConfigPlugin } from 'expo/config-plugins'

const library = 'react-native-branch'
/** Starts the service along with the app. */
const starter = '@config-plugins/react-native-branch'

/** Leaves the service out of the phones' builds: without its key it would start all the same. */
const withoutBranch: ConfigPlugin = (config) => {
  const inAndroid = withSettingsGradle(config, (gradle) => {
    const settings = extend(
      gradle.modResults.contents,
      'expoAutolinking.rnConfigCommand',
      ` + ['--exclude', '${library}']`,
    )
    const plugins = 'id("expo-autolinking-settings")\n}'
    gradle.modResults.contents = extend(settings, plugins, `\n\nexpoAutolinking.exclude = ['${starter}']`)
    return gradle
  })
  return withPodfile(inAndroid, (podfile) => {
    const pods = extend(podfile.modResults.contents, 'use_expo_modules!', `(exclude: ['${starter}'])`)
    podfile.modResults.contents = extend(pods, "'react-native-config',", `\n      '--exclude', '${library}',`)
    return podfile
  })
}

/** Fails when the toolkit's template has changed: the service would be back without a word. */
function extend(code: string, part: string, addition: string) {
  if (code.includes(part + addition)) return code
  if (!code.includes(part)) throw new Error(`The generated project has no "${part}"`)
  return code.replace(part, part + addition)
}

export default withoutBranch
