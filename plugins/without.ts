import { withPodfile, withSettingsGradle, type ConfigPlugin } from 'expo/config-plugins'

/** Leaves packages out of the phones' builds: some services would start there without their keys, too. */
const without: ConfigPlugin<string[]> = (config, packages) => {
  if (!packages.length) return config
  const list = `[${packages.map((name) => `'${name}'`).join(', ')}]`
  const options = packages.map((name) => `'--exclude', '${name}'`).join(', ')

  const inAndroid = withSettingsGradle(config, (gradle) => {
    const settings = extend(gradle.modResults.contents, 'expoAutolinking.rnConfigCommand', ` + [${options}]`)
    const plugins = 'id("expo-autolinking-settings")\n}'
    gradle.modResults.contents = extend(settings, plugins, `\n\nexpoAutolinking.exclude = ${list}`)
    return gradle
  })
  return withPodfile(inAndroid, (podfile) => {
    const pods = extend(podfile.modResults.contents, 'use_expo_modules!', `(exclude: ${list})`)
    podfile.modResults.contents = extend(pods, "'react-native-config',", `\n      ${options},`)
    return podfile
  })
}

/** Fails when the toolkit's template has changed: a service would be back without a word. */
function extend(code: string, part: string, addition: string) {
  if (code.includes(part + addition)) return code
  if (!code.includes(part)) throw new Error(`The generated project has no "${part}"`)
  return code.replace(part, part + addition)
}

export default without
