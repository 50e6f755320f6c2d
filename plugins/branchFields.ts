import { withProjectBuildGradle, type ConfigPlugin } from 'expo/config-plugins'
import { insertCode } from './insertCode'

const code = "subprojects { plugins.withId('com.android.library') { android.buildFeatures.buildConfig = true } }"

/**
 * Branch's package adds a field to its BuildConfig, but doesn't switch that on, and React Native does so only for packages
 * that apply its Gradle plug-in: Android's build would stop there. This can go once scripts/native.ts finds no fault
 * without it.
 */
const branchFields: ConfigPlugin = (config) =>
  withProjectBuildGradle(
    config,
    insertCode({ tag: 'branch fields', code, anchor: /^apply plugin: "expo-root-project"$/ }),
  )

export default branchFields
