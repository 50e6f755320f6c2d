import { AndroidConfig } from 'expo/config-plugins'
import { execFile } from 'node:child_process'
import { copyFileSync, existsSync, mkdirSync, readdirSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { root } from './build'
import { expo } from './command'
import { checkPush } from './nativePush'

type System = 'android' | 'ios'

/** The file with the native project's list of packages. */
const links: Record<System, string> = { android: 'android/settings.gradle', ios: 'ios/Podfile' }

const firebaseFiles = { 'google-services.json': '{}', 'GoogleService-Info.plist': '<plist><dict></dict></plist>' }
const services = {
  HABITRA_FIREBASE_ANDROID_FILE: 'google-services.json',
  HABITRA_FIREBASE_IOS_FILE: 'GoogleService-Info.plist',
  HABITRA_IPHONE_PUSH: '1',
  HABITRA_BRANCH_KEY: 'key_live_0',
  HABITRA_SUPPORT_CHAT_APP_ID: 'chat',
  HABITRA_SUPPORT_CHAT_ANDROID_KEY: 'android',
  HABITRA_SUPPORT_CHAT_IOS_KEY: 'ios',
  SENTRY_AUTH_TOKEN: 'token',
}
type Services = Partial<Record<keyof typeof services, string>>
const noServices: Services = Object.fromEntries(Object.keys(services).map((name) => [name, '']))

/** Their config plug-ins add what this app has no use for, or something else does their work. */
const withoutPlugin = [
  '@react-native-firebase/app', // plugins/firebase.ts
  '@react-native-firebase/perf', // It would measure each request by its address.
  '@sentry/react-native', // Only for builds that send the service their names.
  'expo-asset', // Files outside the app's bundle, as for the next two.
  'expo-font',
  'react-native-blob-util',
  'expo-localization', // For languages that are written from right to left.
  'expo-video', // For films that go on outside the app.
]

/** What the toolkit asks for, and the app goes without. */
const notTaken = [
  // The registry doesn't have them.
  'expo-contacts ~58.0.12',
  'expo-splash-screen ~58.0.16',
  'jest-expo ~58.0.18',
]

/**
 * No phone's build runs here. This generates both native projects, each with all outside services and with none but the
 * Firebase file of the other system, and fails for what would stop their builds or the app on the phone.
 */
export async function checkNativeProjects(folder: string) {
  const { HABITRA_FIREBASE_ANDROID_FILE, HABITRA_FIREBASE_IOS_FILE } = services
  // All of them end before the folder goes.
  const checks = await Promise.allSettled([
    checkVersions(),
    checkProject('android', join(folder, 'android'), { ...noServices, HABITRA_FIREBASE_IOS_FILE }),
    checkProject('ios', join(folder, 'ios'), { ...noServices, HABITRA_FIREBASE_ANDROID_FILE }),
    checkProject('android', join(folder, 'android-services'), services),
    checkProject('ios', join(folder, 'ios-services'), services),
  ])
  const faults = checks.flatMap((check) => (check.status === 'fulfilled' ? check.value : String(check.reason)))
  const lines = [...new Set(faults)]
  if (lines.length) throw new Error(lines.join('\n'))
}

async function checkProject(system: System, project: string, env: Services) {
  copyApp(project)
  for (const [name, text] of Object.entries(firebaseFiles)) writeFileSync(join(project, name), text)
  const faults = await expo(['prebuild', '--no-install', '--platform', system], project, env).then(
    () => checkPush(system, project, env.HABITRA_IPHONE_PUSH !== ''),
    (error: unknown) => [`The project for ${system} can't be generated. ${error}`],
  )
  const names = await getLinkedPackages(system, project)
  const hasAndroid = system === 'android' && !faults.length
  const code = hasAndroid ? await checkActivity(project) : []
  const gradle = join(project, 'android/build.gradle')
  const refusesFields = hasAndroid && !readFileSync(gradle, 'utf8').includes('buildFeatures.buildConfig = true')
  return [
    ...faults,
    ...code,
    ...names.flatMap((name) => checkSources(name, refusesFields)),
    ...(await checkPlugins(names, project, env)),
    ...checkMessages(project),
  ]
}

/** What plugins/openedOnce.ts brings must stand in its function, and not beside the same of the toolkit's template. */
async function checkActivity(project: string) {
  const { contents } = await AndroidConfig.Paths.getMainActivityAsync(project)
  const functions = contents.split(/(?=fun \w+\()/)
  return Object.entries({
    onNewIntent: /setIntent\(intent\)\s+super\.onNewIntent\(intent\)/,
    onCreate: /intent\.data = null[^}]+}[^}]+super\.onCreate\(/,
  })
    .filter(([name, code]) => {
      const [first, ...others] = functions.filter((text) => text.startsWith(`fun ${name}(`))
      return !first || others.length || !code.test(first)
    })
    .map(
      ([name]) => `Android's MainActivity would follow links again: look at its ${name}, and at plugins/openedOnce.ts.`,
    )
}

/** Generated beside the app, the project would stay there, and be taken for the developer's own. */
function copyApp(project: string) {
  mkdirSync(project, { recursive: true })
  const own = ['android', 'ios', 'package.json']
  for (const name of readdirSync(root).filter((name) => !own.includes(name)))
    symlinkSync(join(root, name), join(project, name))
  copyFileSync(join(root, 'package.json'), join(project, 'package.json'))
}

async function getLinkedPackages(system: System, project: string) {
  const list = <List>(kind: string, platform: string) => {
    const command = ['--eval', "require('expo/bin/autolinking')", 'expo-modules-autolinking', kind]
    return readJson<List>('node', [...command, '--platform', platform, '--json'], project)
  }
  const { dependencies } = await list<{ dependencies: object }>('react-native-config', system)
  const platform = system === 'ios' ? 'apple' : system
  const { modules } = await list<{ modules: { packageName: string }[] }>('resolve', platform)
  const file = join(project, links[system])
  const settings = existsSync(file) ? readFileSync(file, 'utf8') : ''
  const excluded = (settings.match(/.*exclude.*/g) ?? []).flatMap((line) => line.match(/[\w@/-]+(?=')/g) ?? [])
  const names = [...Object.keys(dependencies), ...modules.map(({ packageName }) => packageName)]
  return names.filter((name) => !excluded.includes(name))
}

/** `refusesFields`: the project is Android's, and without what plugins/branchFields.ts brings. */
function checkSources(name: string, refusesFields: boolean) {
  const folder = join(root, 'node_modules', name)
  const contains = (part: string, files: RegExp, code: RegExp) =>
    existsSync(join(folder, part)) &&
    readdirSync(join(folder, part), { recursive: true, encoding: 'utf8' }).some(
      (file) => files.test(file) && code.test(readFileSync(join(folder, part, file), 'utf8')),
    )
  // Firebase's fields stand in a script beside build.gradle.
  const scripts = /^[\w-]+\.gradle/
  return [
    contains('android', /^build\.gradle/, /com\.android\.support:/) &&
      `${name} brings the classes of com.android.support, which AndroidX has, too: Android's build stops there.`,
    refusesFields &&
      contains('android', scripts, /buildConfigField/) &&
      !contains('android', scripts, /buildConfig\W+true|(['"])com\.facebook\.react\1/) &&
      `${name} adds fields to a BuildConfig that it doesn't switch on: Android's build needs plugins/branchFields.ts.`,
    contains('ios', /\.mm?$/, /RCT_\w*METHOD\([^{;]*\((BOOL|int|NSInteger|double|float|CGFloat) ?\*\)/) &&
      `${name} has a method for iPhones that only the old architecture can call: it takes a number's address.`,
  ].filter((fault) => fault !== false)
}

/** Android gives its messages to one service alone. */
function checkMessages(project: string) {
  const file = join(project, 'android/app/src/main/java/com/habitra/resident/IntercomFirebaseMessagingService.kt')
  if (!existsSync(file) || readFileSync(file, 'utf8').includes(': ExpoFirebaseMessagingService()')) return []
  return ["Android's service for the support chat keeps the platform's messages from expo-notifications."]
}

interface Config {
  plugins: (string | [string])[]
  _internal: { pluginHistory: object }
}

async function checkPlugins(names: string[], project: string, env: Services) {
  const args = ['expo', 'config', '--type', 'introspect', '--json']
  const { plugins, _internal } = await readJson<Config>('npx', args, project, env)
  const used = [...plugins.flat(), ...Object.keys(_internal.pluginHistory), ...withoutPlugin]
  return names
    .filter((name) => existsSync(join(root, 'node_modules', name, 'app.plugin.js')) && !used.includes(name))
    .map(
      (name) =>
        `${name} is linked, but its config plug-in isn't used: name it in app.config.ts, or in withoutPlugin here.`,
    )
}

interface Versions {
  dependencies: { packageName: string; actualVersion: string; expectedVersionOrRange: string }[]
}

async function checkVersions() {
  const { dependencies } = await readJson<Versions>('npx', ['expo', 'install', '--check', '--json'], root)
  return dependencies
    .filter(({ packageName, expectedVersionOrRange: range }) => !notTaken.includes(`${packageName} ${range}`))
    .map(({ packageName, actualVersion, expectedVersionOrRange: range }) => {
      return `${packageName} is ${actualVersion}, but the toolkit goes with ${range}.`
    })
}

/** Also of a command that fails because it has found something. */
const readJson = <Answer>(command: string, args: string[], cwd: string, services = noServices) =>
  new Promise<Answer>((resolve, reject) => {
    const env = { ...process.env, ...services, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' }
    execFile(command, args, { cwd, env, maxBuffer: 2 ** 26, timeout: 30 * 60_000 }, (error, stdout) => {
      try {
        resolve(JSON.parse(stdout))
      } catch {
        reject(error ?? new Error(`"${command} ${args.join(' ')}" printed no JSON`))
      }
    })
  })
