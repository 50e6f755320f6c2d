import {
  CodeGenerator,
  withAppDelegate,
  withPodfile,
  withPodfileProperties,
  type ConfigPlugin,
} from 'expo/config-plugins'
import { insertCode } from './insertCode'

/** Firebase's pods are frameworks, which React Native's ready-made build doesn't go with. */
const withFrameworks: ConfigPlugin = (config) =>
  withPodfileProperties(config, (pods) => {
    pods.modResults['ios.useFrameworks'] = 'static'
    pods.modResults['ios.forceStaticLinking'] = JSON.stringify(['RNFBApp'])
    pods.modResults['ios.buildReactNativeFromSource'] = 'true'
    return pods
  })

/** Analytics come without the part that reads the advertising id. */
const withoutAdvertisingId = '$RNFirebaseAnalyticsWithoutAdIdSupport = true\n'

/** Xcode otherwise refuses frameworks that include the headers of packages which are none. */
const withAllHeaders = `    installer.pods_project.targets.each do |target|
      target.build_configurations.each do |configuration|
        configuration.build_settings['CLANG_ALLOW_NON_MODULAR_INCLUDES_IN_FRAMEWORK_MODULES'] = 'YES'
      end
    end`

const withPodSettings: ConfigPlugin = (config) =>
  withPodfile(config, (podfile) => {
    const src = podfile.modResults.contents.replace(withoutAdvertisingId, '')
    const place = { anchor: /post_install do/, offset: 1, comment: '#' }
    const { contents } = CodeGenerator.mergeContents({ tag: 'headers', src, newSrc: withAllHeaders, ...place })
    podfile.modResults.contents = withoutAdvertisingId + contents
    return podfile
  })

/**
 * The toolkit puts the service's files in place, and Android needs no more. The service's own plug-in isn't used: it stops
 * the build of a system whose file is missing.
 */
const withStart: ConfigPlugin = (config) =>
  withAppDelegate(
    config,
    insertCode(
      { tag: 'Firebase import', code: 'import FirebaseCore', anchor: /import Expo$/, offset: 1 },
      { tag: 'Firebase', code: '    FirebaseApp.configure()', anchor: /\) -> Bool \{/, offset: 1 },
    ),
  )

/** Its pods are in every iPhone's build, and the service joins in where its file is. */
const firebase: ConfigPlugin = (config) => {
  const built = withPodSettings(withFrameworks(config))
  return config.ios?.googleServicesFile ? withStart(built) : built
}

export default firebase
